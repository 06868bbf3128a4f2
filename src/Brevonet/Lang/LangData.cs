namespace Brevonet;

/// <summary>A text in all languages, from the table "LanguageConfig".</summary>
public sealed class LangData : LangRow<string>;
