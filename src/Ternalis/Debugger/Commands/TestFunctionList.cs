/*
 * Keeps a panel's test functions and draws them as buttons below one text field, whose content
 * goes to the function pressed.
 */
using System.Numerics;
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

internal sealed class TestFunctionList<T> where T : TestFunction, new()
{
    private readonly List<T> _functions = [];
    /// <summary>
    /// Starts with a number, so that functions that need just one work without typing.
    /// </summary>
    private string _input = "1";
    private Vector2 _scrollPosition;

    public void Add(string name, Action<string> callback)
    {
        // The callback is the key: a second entry with it is refused, even under another name.
        if (Find(callback) is null)
            _functions.Add(new T { functionName = name, functionCallBack = callback });
        else
            Log.Error($"当前已经注册过 {callback.Method.Name}");
    }

    public void Rename(Action<string> callback, string name) => Find(callback)?.functionName = name;

    public void Clear() => _functions.Clear(); // keeps the typed text

    public void Draw(float gap)
    {
        DebugGui.Text("输入对应的数值 多数据用空格分开");
        DebugGui.Edit("input", ref _input);
        DebugGui.Text("选择测试功能");
        DebugGui.BeginScroll("functions", ref _scrollPosition);
        // Iterate over a copy: a function may end the game and clear the list.
        foreach (var function in _functions.ToArray())
        {
            if (DebugGui.Button(function.functionName))
                function.functionCallBack?.Invoke(_input);
            DebugGui.Space(gap);
        }
        DebugGui.EndScroll();
    }

    /// <summary>
    /// Delegates are equal if method and target are, so a method passed again is found, but a
    /// lambda with a new closure isn't.
    /// </summary>
    private T? Find(Action<string> callback) => _functions.Find(function => function.functionCallBack == callback);
}
