/*
 * Holds fixed names and parameter values as constants, which the compiler copies into the code
 * that uses them.
 */
namespace VyrSDK;

public static class SdkDefine
{
    public const string AdsClassName = "com.tarnfly.ad.AdsManagerTemplate";
    public const string ReportClassName = "com.tarnfly.common.BaseActivityHelper";
    public const string DParam = "NetDType"; // enables test servers in test builds

    /// <summary>
    /// These are texts, not numbers: "2.5" and "2.51" are separate values, so compare them whole
    /// and not by prefix.
    /// </summary>
    public static class EvaluateDefine // values of the parameter "pingjia2020"
    {
        public const string EvaluateType0 = "0";
        public const string EvaluateType1 = "1";
        public const string EvaluateType2p1 = "2.1";
        public const string EvaluateType2p4 = "2.4";
        public const string EvaluateType2p5 = "2.5";
        public const string EvaluateType2p51 = "2.51";
        public const string EvaluateType3p4 = "3.4";
        public const string EvaluateType3p5 = "3.5";
    }
}
