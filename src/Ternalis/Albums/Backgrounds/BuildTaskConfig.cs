using Brevonet;

namespace Ternalis;

public sealed class BuildTaskConfig : BaseConfig
{
    public int ID;
    public string taskName = "";
    public string taskIcon = "";
    public string taskInfo = "";
    public int chapter;
    public int stage;
    public string[] buildNames = [];
    public int isMulti;
    public int[] multiFactor = [];
    public string means = "";
    public int cost;
    public int starNum;
    public double duration;
    public double[] effectPos = [];
    public double scaleFactor;
    public string remark = "";
    public int autoComplete;

    public override object UniqueID => ID;
}
