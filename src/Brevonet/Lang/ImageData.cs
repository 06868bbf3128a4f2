namespace Brevonet;

public sealed class ImageData : LangRow<string[]>; // sprite and atlas
