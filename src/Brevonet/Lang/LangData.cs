namespace Brevonet;

public sealed class LangData : LangRow<string>
{
    // Languages that the row lacks are empty.
    public LangData() => zh_cn = zh_tw = en = ja = ko = ru = sp = fr = po = ge = ar = It = Ma = Vi = In = Th = PL = Tr = Sv = Ro = Nl = Nb = Fi = "";
}
