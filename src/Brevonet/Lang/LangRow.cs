/*
 * Base for a row of a language table: an id and one value per language, read through the indexer
 * by LangModule, which takes null as "not translated".
 */
namespace Brevonet;

public abstract class LangRow<T> : BaseConfig where T : class
{
    public string id = "";
    public T? zh_cn, zh_tw, en, ja, ko, ru, sp, fr, po, ge, ar, It, Ma, Vi, In, Th, PL, Tr, Sv, Ro, Nl, Nb, Fi; // in the order of ELangType

    public override object UniqueID => id;

    /// <summary>
    /// A new language needs a field above and a case here. Without the case it gives null, as if
    /// the row had no translation.
    /// </summary>
    public T? this[ELangType language] => language switch
    {
        ELangType.ZH_CN => zh_cn,
        ELangType.ZH_TW => zh_tw,
        ELangType.EN => en,
        ELangType.JA => ja,
        ELangType.KO => ko,
        ELangType.RU => ru,
        ELangType.SP => sp,
        ELangType.Fr => fr,
        ELangType.Po => po,
        ELangType.Ge => ge,
        ELangType.AR => ar,
        ELangType.It => It,
        ELangType.Ma => Ma,
        ELangType.Vi => Vi,
        ELangType.In => In,
        ELangType.Th => Th,
        ELangType.PL => PL,
        ELangType.Tr => Tr,
        ELangType.Sv => Sv,
        ELangType.Ro => Ro,
        ELangType.Nl => Nl,
        ELangType.Nb => Nb,
        ELangType.Fi => Fi,
        _ => null,
    };
}
