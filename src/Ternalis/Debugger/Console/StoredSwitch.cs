using Diorama.Storage;

namespace CommonGameModule.Debugger;

internal sealed class StoredSwitch(string key)
{
    private bool _stored = true;

    public bool On { get; set; } = true;

    public void Load() => On = _stored = Prefs.Get(key, 1) == 1;

    public void Store()
    {
        if (On == _stored)
            return;
        _stored = On;
        Prefs.Set(key, On ? 1 : 0);
    }
}
