/*
 * Lists the languages; the first five values double as LangList's columns.
 */
namespace Brevonet;

public enum ELangType
{
    ZH_CN,
    ZH_TW,
    EN,
    JA,
    KO,
    RU,
    SP,
    Fr,
    Po,
    Ge,
    AR,
    It,
    Ma,
    Vi,
    In,
    Th,
    PL,
    Tr,
    Sv,
    Ro,
    Nl,
    Nb,
    Fi,
}
