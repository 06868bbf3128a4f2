/*
 * Owns the data models and decides when they are loaded, saved and uploaded. OnInit creates the
 * models of the current game, so the game name must be set before. A change travels from Note
 * through SaveSoon and SaveWhenDue to SaveNoted, which calls each model's OnSave and then saves
 * the server versions in the same group of writes. If a file fails, TryAgainLater marks its model
 * again. OnRelease saves a last time and empties the pool.
 */
using System.Reflection;
using Diorama;
using Diorama.Motion;

namespace Brevonet;

/// <summary>The game's data models. Changes of one frame are saved together, so that a price and what was bought never get separated.</summary>
public sealed class DataManagerPool
{
    private static readonly PerSession<DataManagerPool> Pool = new(() => new DataManagerPool());

    /// <summary>
    /// The key is the model's concrete type, so a lookup by a base class finds nothing.
    /// </summary>
    private readonly Dictionary<Type, DataManagerBase> _models = [];
    /// <summary>
    /// A set, so a model noted several times before a save is saved once.
    /// </summary>
    private readonly HashSet<DataManagerBase> _noted = [];
    /// <summary>
    /// True while a SaveWhenDue is waiting, so that many notes start only one routine.
    /// </summary>
    private bool _isSaveDue;
    private bool _isStorageDisabled;

    private DataManagerPool() => FileManager.Instance.Failed += TryAgainLater;

    public static DataManagerPool Instance => Pool.Value;

    public static bool isStorageDisabled => Instance._isStorageDisabled; // during a login: progress is saved, but not sent to the server

    public bool isAutoRegister { get; set; } = true; // OnInit creates the game's models
    public IGameDataServer? Server { get; set; } // null: progress is only stored locally

    public IReadOnlyDictionary<Type, DataManagerBase> Models => _models;

    public bool IsRoutine { get; private set; } // see ChangeByRoutine

    public static void SetGlobalStorageDisabled(bool disabled)
    {
        Log.Warn(disabled ? "禁用数据全局存储" : "激活数据全局存储");
        Instance._isStorageDisabled = disabled;
    }

    /// <summary>Runs an automatic change, which would also happen on any other device. It is saved, but doesn't make this copy newer than the server's.</summary>
    public void ChangeByRoutine(Action change)
    {
        // The old value is restored rather than false, so a nested call doesn't end the outer
        // routine change.
        var isRoutine = IsRoutine;
        IsRoutine = true;
        try
        {
            change();
        }
        finally
        {
            IsRoutine = isRoutine;
        }
    }

    /// <summary>
    /// Drops registered models without saving them, so OnRelease has to come first if they hold
    /// changes.
    /// </summary>
    public void OnInit()
    {
        _isStorageDisabled = false;
        _models.Clear();
        if (isAutoRegister)
            RegisterModels();
        CLog.GameModelLog("初始化DataManagerPool完成");
    }

    public T? GetModel<T>() where T : DataManagerBase => (T?)GetModel(typeof(T));

    public DataManagerBase? GetModel(Type? type)
    {
        if (type is null)
        {
            CLog.Error("类型为null");
            return null;
        }
        if (_models.TryGetValue(type, out var model))
            return model;
        CLog.Warning($"未找到[{type.FullName}]数据管理器");
        return null;
    }

    public T AddModel<T>(T model, bool callInit) where T : DataManagerBase
    {
        // If the type is taken, the registered model stays, and the given one is returned without
        // being added or loaded.
        if (!_models.TryAdd(model.GetType(), model))
        {
            CLog.Error($"已添加过数据管理器:{model}");
            return model;
        }

        // Must precede Load, because isAutoSyn decides which file the model reads. Without the
        // attribute, the model's own value stays.
        model.isAutoSyn = model.GetType().GetCustomAttribute<ModelRegister>()?.AutoSyn ?? model.isAutoSyn;
        if (callInit)
            Load(model);
        return model;
    }

    /// <summary>Marks the model as changed. All changed models are saved at the end of the next frame.</summary>
    public void Note(DataManagerBase model)
    {
        _noted.Add(model);
        SaveSoon();
    }

    internal void SaveSoon()
    {
        if (_isSaveDue)
            return;
        _isSaveDue = true;
        Routine.Run(SaveWhenDue);
    }

    public void SaveNoted()
    {
        // Copied and cleared before saving, so a model noted during OnSave is kept for the next
        // save and doesn't disturb the loop.
        DataManagerBase[] noted = [.. _noted];
        _noted.Clear();
        FileManager.Instance.WriteTogether(() =>
        {
            // A model that throws is logged and doesn't keep the others from being saved.
            foreach (var model in noted)
                Guard.Run(model.OnSave, $"保存数据[{model.DataKey}]时发生异常=");
            // Comes after the models, because their OnSave can raise versions.
            Server?.SaveVersions();
        });
    }

    public void SaveData()
    {
        // Costs little for unchanged models, because SaveLocalData skips a text that equals the
        // saved one.
        _noted.UnionWith(_models.Values); // some changes may not have been marked
        SaveNoted();
    }

    public void ApplyServerData(string key, string text)
    {
        CLog.GameModelLog($"接收到服务器回传数据Key[{key}] Info[{text.Length}]");
        // A key without a model is ignored, as is a text that the model's Fits refuses.
        foreach (var model in _models.Values.Where(model => model.DataKey == key && model.Fits(text)).ToArray())
            Guard.Run(() => model.ApplyServerData(text), key);
    }

    public void UploadDataForKeys(IReadOnlyList<string> keys)
    {
        foreach (var key in keys)
            if (_models.Values.FirstOrDefault(model => model.DataKey == key) is { } model)
                Upload(model);
    }

    public void OnRelease()
    {
        // Reset before the save, because SaveLocalData holds back its normal uploads while the
        // flag is set.
        _isStorageDisabled = false;
        SaveData();
        foreach (var model in _models.Values.ToArray())
            Guard.Run(model.OnRelease, model.DataKey);
        _models.Clear();
        _noted.Clear();
    }

    private async Task SaveWhenDue(CancellationToken stop)
    {
        await Wait.Frame(stop, TimeKind.Always);
        // Saving earlier could separate changes of the same frame.
        await Wait.FrameEnd(stop, TimeKind.Always);
        // Reset before saving, so a change noted during the save starts a new routine.
        _isSaveDue = false;
        SaveNoted();
    }

    private void TryAgainLater(IReadOnlyCollection<string> files)
    {
        // The paths are compared as full paths, so the reported files must be full paths too.
        foreach (var model in _models.Values.Where(model => files.Contains(Path.GetFullPath(model.FilePath))))
        {
            // The model has already recorded the text as saved. Without this, the next save would
            // find it unchanged and skip it. No routine is started here; the retry comes with the
            // next save.
            model.ForgetSave();
            _noted.Add(model);
        }
    }

    private static void Upload(DataManagerBase model)
    {
        CLog.GameModelLog($"Login:账号数据同步 ------需要上传数据[{model.DataKey}]");
        var isSaveLocal = model.isSaveLocal;
        // Makes SaveLocalData upload without writing the file. During a login it then sends even a
        // text that equals the saved one. The finally block restores the setting, or the model
        // would stop saving locally.
        model.isSaveLocal = false;
        try
        {
            Guard.Run(model.OnSave, model.DataKey);
        }
        finally
        {
            model.isSaveLocal = isSaveLocal;
        }
    }

    private void RegisterModels()
    {
        foreach (var type in Utility.LibraryUtility.LoadGameLibrary()?.GetExportedTypes() ?? [])
        {
            if (type.IsAbstract || !type.IsSubclassOf(typeof(DataManagerBase)))
                continue;
            // Types without the attribute or marked for another game are skipped. Guard keeps a
            // failing constructor from stopping the remaining models.
            if (type.GetCustomAttribute<ModelRegister>()?.GameName == AppSetting.MineGameName)
                Guard.Run(() => AddModel((DataManagerBase)Activator.CreateInstance(type)!, callInit: true), type.Name);
        }
    }

    private static void Load(DataManagerBase model)
    {
        // Loading can fail in two ways: OnInit throws, or ReadLocalData catches a read error and
        // clears IsLoaded itself. The model stays registered either way, but SaveLocalData refuses
        // to save it.
        if (!Guard.Run(model.OnInit, model.DataKey))
            model.IsLoaded = false;
        if (!model.IsLoaded)
            CLog.Error($"The model '{model.DataKey}' could not be loaded and is not saved in this run.");
    }
}
