namespace Brevonet;

/// <summary>A picture in all languages, from the table "MLanguageImageConfig": the sprite, and its atlas.</summary>
public sealed class ImageData : LangRow<string[]>;
