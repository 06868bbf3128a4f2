namespace VyrSDK;

// Requests that the device answers later. If several of one type are open, the last callback receives all answers.
public sealed partial class SDKToolManager
{
    private Action<string>? _afterQrCode; // the picture's path
    private Action<string>? _afterWord; // the text without forbidden words
    private Action<CheckSensitiveReult>? _afterRiskCheck;
    private Action<int, int>? _afterCamera; // type and answer
    private Action<string>? _afterFile; // the path; empty if the player has cancelled

    public event Action<int, List<CDKActivity>?>? CDKActivityInfo; // 1 for success, and the current activities with gift codes
    public event Action<int, string>? GenerateCdk; // the result code, and the device's message
    public event Action<int, CDKInfo?>? VerifyCdk; // the result code, and the gift code's data
    public event Action<int, string>? OffCodeCdk; // the result code, and the device's message

    public string CreateQRcodeSyncStatic(string content, int widthPix, int heightPix, int padding) =>
        Native.Ask<string, int, int, int, string>("createQRcodeSyncStatic", content, widthPix, heightPix, padding);
    public void CreateQRcodeAsyncStatic(string content, int widthPix, int heightPix, int padding) =>
        Native.Tell("createQRcodeAsyncStatic", content, widthPix, heightPix, padding);

    public string CheckSensitiveWord(string content) => Native.Ask<string, string>("checkSensitiveWord", content); // without forbidden words
    public string CheckSensitiveWord_M(string content) => CheckSensitiveWord(content);
    public void CheckSensitiveWordByUrlStatic(string value) => Native.Tell("checkSensitiveWordByUrlStatic", value);
    public void CheckThirdSensitiveInfoStatic(int etype, string checkInfo, string scenestr) =>
        Native.Tell("checkThirdSensitiveInfoStatic", etype, checkInfo, scenestr);

    public void RedeemGetAllInfoStatic() => Native.Tell("redeemGetAllInfoStatic");
    public void RedeemGetCodeStatic(string InfoId) => Native.Tell("redeemGetCodeStatic", InfoId);
    public void RedeemVerifyCodeStatic(string CdkCode) => Native.Tell("redeemVerifyCodeStatic", CdkCode);
    public void RedeemOffCodeStatic(string InfoId, string CdkCode) => Native.Tell("redeemOffCodeStatic", InfoId, CdkCode);

    public void FileSelectorStatic(string fileFormat) => Native.Tell("fileSelectorStatic", fileFormat);

    public void Copy2SystemDCIM(string copyFile) => Native.Tell("copy2SystemDCIM", copyFile); // into the player's photo album
    public int GetPhotoCameraAuthorizationStateStatic(int ptype) => Native.Ask<int, int>("getPhotoCameraAuthorizationStateStatic", ptype);
    public void ShowPhotoCameraAuthorizationStatic(int ptype) => Native.Tell("showPhotoCameraAuthorizationStatic", ptype);

    public void createQRcodeAsyncStatic_Override(string content, int widthPix, int heightPix, int padding, Action<string> callback)
    {
        _afterQrCode = callback;
        CreateQRcodeAsyncStatic(content, widthPix, heightPix, padding);
    }

    public void CheckSensitiveWordByUrlStatic_M(string content, Action<string> CallBack)
    {
        _afterWord = CallBack;
        CheckSensitiveWordByUrlStatic(content);
    }

    public void CheckThirdSensitiveInfo_M(string checkInfo, Action<CheckSensitiveReult> callBack, int etype, string scenestr)
    {
        _afterRiskCheck = callBack;
        CheckThirdSensitiveInfoStatic(etype, checkInfo, scenestr);
    }

    public void ShowPhotoCameraAuthorizationStatic_Override(int type, Action<int, int> Result)
    {
        _afterCamera = Result;
        ShowPhotoCameraAuthorizationStatic(type);
    }

    public void FileSelector(string fileFormat, Action<string> callBack)
    {
        _afterFile = callBack;
        FileSelectorStatic(fileFormat);
    }
}
