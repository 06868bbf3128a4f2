namespace Brevonet;

public static class WebRequestDefine
{
    public const int DefaultPriority = 0;
}
