namespace VyrSDK;

// Requests that the device answers later. If several of one type are open, the last callback receives all answers.
public sealed partial class SDKToolManager
{
    private Action<string>? _afterQrCode;
    private Action<string>? _afterWord;
    private Action<CheckSensitiveReult>? _afterRiskCheck;
    private Action<int, int>? _afterCamera;
    private Action<string>? _afterFile;

    /// <summary>Receives a code, 1 for success, and the current gift-code activities.</summary>
    public event Action<int, List<CDKActivity>?>? CDKActivityInfo;

    /// <summary>Called when a gift code was created, with the result code and the device's message.</summary>
    public event Action<int, string>? GenerateCdk;

    /// <summary>Called when a gift code was looked up.</summary>
    public event Action<int, CDKInfo?>? VerifyCdk;

    /// <summary>Called when a gift code was redeemed.</summary>
    public event Action<int, string>? OffCodeCdk;

    /// <summary>Creates a QR code and returns the path of its picture.</summary>
    public string CreateQRcodeSyncStatic(string content, int widthPix, int heightPix, int padding) =>
        Native.Ask<string, int, int, int, string>("createQRcodeSyncStatic", content, widthPix, heightPix, padding);
    public void CreateQRcodeAsyncStatic(string content, int widthPix, int heightPix, int padding) =>
        Native.Tell("createQRcodeAsyncStatic", content, widthPix, heightPix, padding);

    /// <summary>Returns the text without forbidden words.</summary>
    public string CheckSensitiveWord(string content) => Native.Ask<string, string>("checkSensitiveWord", content);
    public string CheckSensitiveWord_M(string content) => CheckSensitiveWord(content);
    public void CheckSensitiveWordByUrlStatic(string value) => Native.Tell("checkSensitiveWordByUrlStatic", value);
    public void CheckThirdSensitiveInfoStatic(int etype, string checkInfo, string scenestr) =>
        Native.Tell("checkThirdSensitiveInfoStatic", etype, checkInfo, scenestr);

    public void RedeemGetAllInfoStatic() => Native.Tell("redeemGetAllInfoStatic");
    public void RedeemGetCodeStatic(string InfoId) => Native.Tell("redeemGetCodeStatic", InfoId);
    public void RedeemVerifyCodeStatic(string CdkCode) => Native.Tell("redeemVerifyCodeStatic", CdkCode);
    public void RedeemOffCodeStatic(string InfoId, string CdkCode) => Native.Tell("redeemOffCodeStatic", InfoId, CdkCode);

    public void FileSelectorStatic(string fileFormat) => Native.Tell("fileSelectorStatic", fileFormat);

    /// <summary>Copies a picture to the player's photo album.</summary>
    public void Copy2SystemDCIM(string copyFile) => Native.Tell("copy2SystemDCIM", copyFile);
    public int GetPhotoCameraAuthorizationStateStatic(int ptype) => Native.Ask<int, int>("getPhotoCameraAuthorizationStateStatic", ptype);
    public void ShowPhotoCameraAuthorizationStatic(int ptype) => Native.Tell("showPhotoCameraAuthorizationStatic", ptype);

    /// <param name="callback">Receives the path of the picture.</param>
    public void createQRcodeAsyncStatic_Override(string content, int widthPix, int heightPix, int padding, Action<string> callback)
    {
        _afterQrCode = callback;
        CreateQRcodeAsyncStatic(content, widthPix, heightPix, padding);
    }

    /// <param name="CallBack">Receives the text without forbidden words.</param>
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

    /// <param name="Result">Receives the type and the answer.</param>
    public void ShowPhotoCameraAuthorizationStatic_Override(int type, Action<int, int> Result)
    {
        _afterCamera = Result;
        ShowPhotoCameraAuthorizationStatic(type);
    }

    /// <param name="callBack">Receives the path; empty if the player has cancelled.</param>
    public void FileSelector(string fileFormat, Action<string> callBack)
    {
        _afterFile = callBack;
        FileSelectorStatic(fileFormat);
    }
}
