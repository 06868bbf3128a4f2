/*
 * One table row: an id and its texts by language, with the indexer choosing among them.
 */
namespace Brevonet;

public sealed class GFLanguageConfig : BaseConfig
{
    public string id = "";
    public string? ZH_CN, ZH_TW, EN, JA, KO, RU, SP, Fr, Po, Ge, It, Ma, In, Th, Vi, PL, Tr, Sv, Ro, Ni;

    public override object UniqueID => id;

    /// <summary>
    /// Only null falls through to EN and then to the id; an empty text is returned as it is. AR, Nb
    /// and Fi have no field and get EN.
    /// </summary>
    public string this[ELangType language] => (language switch
    {
        ELangType.ZH_CN => ZH_CN,
        ELangType.ZH_TW => ZH_TW,
        ELangType.JA => JA,
        ELangType.KO => KO,
        ELangType.RU => RU,
        ELangType.SP => SP,
        ELangType.Fr => Fr,
        ELangType.Po => Po,
        ELangType.Ge => Ge,
        ELangType.It => It,
        ELangType.Ma => Ma,
        ELangType.In => In,
        ELangType.Th => Th,
        ELangType.Vi => Vi,
        ELangType.PL => PL,
        ELangType.Tr => Tr,
        ELangType.Sv => Sv,
        ELangType.Ro => Ro,
        ELangType.Nl => Ni,
        _ => null,
    }) ?? EN ?? id;
}
