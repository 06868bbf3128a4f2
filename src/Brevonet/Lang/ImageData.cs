namespace Brevonet;

/// <summary>A picture in all languages, from the table "MLanguageImageConfig": its sprite and atlas.</summary>
public sealed class ImageData : LangRow<string[]>;
