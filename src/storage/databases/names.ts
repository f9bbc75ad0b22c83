// By itself, because the start needs it before any code of the databases is loaded.
export const USER_DB_NAME = "selvandrine-user.db";
