#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Storage;

public static class Prefs
{
    public static int Get(string key, int other) => throw new NotImplementedException();
    public static float Get(string key, float other) => throw new NotImplementedException();
    public static string Get(string key, string other) => throw new NotImplementedException();
    public static void Set(string key, int value) { }
    public static void Set(string key, float value) { }
    public static void Set(string key, string value) { }
    public static bool Has(string key) => throw new NotImplementedException();
    public static void Remove(string key) { }
    public static void Save() { }
}
