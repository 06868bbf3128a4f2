namespace Brevonet;

public sealed class LangData : LangRow<string>;
