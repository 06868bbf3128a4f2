/*
 * Stores the login user as encrypted JSON in one file, and parses user data that arrives as text
 * of names and values.
 */
using Brevonet;

namespace VyrSDK;

public static partial class Util
{
    public const string SaveFileName = "LoginUserInfo.txt";

    private static string UserFile => GamePath.Instance.UserDataPath + SaveFileName;

    public static LoginUserData? ReadLoginUserInfo() => StoredRecord<LoginUserData>.Read(UserFile, LocalFileCrypt.DecryptString);

    public static void SaveLoginUserInfo(LoginUserData user) => LocalFileCrypt.SaveFileByEncrypt(UserFile, Json.Instance.ToJson(user));

    public static void DeleteLoginInfo() => FileManager.Instance.DelFile(UserFile);

    public static LoginUserData? ResolveUserInfo(string? userStr)
    {
        if (string.IsNullOrEmpty(userStr))
        {
            CLog.Log("Login:用户数据解析失败，用户数据为空");
            return null;
        }

        // Fields start as "" so that names missing from the text don't stay null. Reflection sets
        // strings here, so a public field of another type in LoginUserData would make SetValue
        // throw.
        var user = new LoginUserData();
        foreach (var field in typeof(LoginUserData).GetFields())
            field.SetValue(user, "");
        // "{userId=42, nickName=Mina}". If a name occurs twice, the first value counts.
        foreach (var pair in userStr.Trim('{', '}').Split(',').Reverse())
            if (pair.Split('=', 2) is [var name, var value])
                typeof(LoginUserData).GetField(name.Trim())?.SetValue(user, value);
        // Unknown names and parts without "=" were skipped; a value may itself contain "=" but no
        // comma.
        return user;
    }
}
