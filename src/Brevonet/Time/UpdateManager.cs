using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Calls handlers of plain objects once a frame or physics step. Added and removed handlers take effect in the next frame.</summary>
public sealed class UpdateManager : Component
{
    private readonly Dictionary<int, UpdateData> _data = [];
    private readonly List<int> _removedIds = [];
    private readonly List<UpdateHandle> _removed = [];
    private int _lastId;

    public delegate void UpdateHandle();

    public static UpdateManager Instance => Lasting<UpdateManager>.Instance;

    public bool isPause { get; set; } // stops all calls; handlers aren't removed meanwhile
    public int TimePreFrame { get; set; } = 16; // free for callers

    public Dictionary<int, UpdateHandle> IndexDict { get; set; } = [];
    public List<UpdateHandle> HandleList { get; } = [];
    public List<UpdateHandle> ForceHandleList { get; set; } = [];
    public List<UpdateHandle> FixedStepHandle { get; } = [];

    public static int AddHandle(UpdateHandle handle) => Instance.Add(Instance.HandleList, handle);

    public static int AddForceHandle(UpdateHandle handle) => Instance.Add(Instance.ForceHandleList, handle); // called before all others

    public static int AddFixedHandle(UpdateHandle handle) => Instance.Add(Instance.FixedStepHandle, handle);

    public static void RemoveHandle(UpdateHandle handle)
    {
        if (!Instance._removed.Contains(handle))
            Instance._removed.Add(handle);
    }

    public static void RemoveHandleById(int id)
    {
        if (!Instance._removedIds.Contains(id))
            Instance._removedIds.Add(id);
    }

    public static void AddUpdateData(int id, string actionName, string handle)
    {
        if (!Instance._data.TryAdd(id, new UpdateData(actionName, handle)))
            CLog.Error($"重复添加：{id}");
    }

    protected override void OnFrame(float delta)
    {
        if (isPause)
            return;

        foreach (var id in _removedIds)
        {
            _data.Remove(id);
            if (IndexDict.Remove(id, out var handle))
                RemoveFromLists(handle);
        }
        _removedIds.Clear();

        foreach (var handle in _removed)
        {
            RemoveFromLists(handle);
            foreach (var (id, other) in IndexDict)
            {
                if (other != handle)
                    continue;
                IndexDict.Remove(id);
                _data.Remove(id);
                break;
            }
        }
        _removed.Clear();

        Call(ForceHandleList);
        Call(HandleList);
    }

    protected override void OnFixedStep()
    {
        if (!isPause)
            Call(FixedStepHandle);
    }

    private static void Call(List<UpdateHandle> handles)
    {
        var count = handles.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                handles[i]?.Invoke(); // outside code may add null
            }
            catch (Exception error)
            {
                Log.Error(error, "update");
            }
        }
    }

    private int Add(List<UpdateHandle> list, UpdateHandle handle)
    {
        list.Add(handle);
        do
            _lastId = _lastId == int.MaxValue ? 1 : _lastId + 1;
        while (!IndexDict.TryAdd(_lastId, handle));
        return _lastId;
    }

    private void RemoveFromLists(UpdateHandle handle)
    {
        if (!HandleList.Remove(handle))
            ForceHandleList.Remove(handle);
        FixedStepHandle.Remove(handle);
    }
}
