namespace Brevonet;

public enum BtnReportState
{
    None,
    Create,
    Ready, // a video was available
}
