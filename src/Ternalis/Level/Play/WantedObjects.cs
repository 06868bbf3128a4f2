/*
 * Keeps the kinds still to be cleared, in a row or a column on a plate. Build makes an item for
 * each kind with groups left, Count takes groups off, and Settle hides a completed kind after its
 * swell and lets the others close up. Completed items stay in _rows but inactive, so the layout
 * uses only active ones.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class WantedObjects(UiNode plate, UiNode template, float widest = float.MaxValue, int groupSize = LevelRules.GroupSize)
{
    private const float Step = 175, StepDown = 134;
    private const float Edge = 20;
    private const float Time = 0.2f;
    private const float Grown = 1.2f;
    private const int StarsOfTheEnd = 3; // the last notes are reserved for the end of the level

    private readonly List<TargetItem> _rows = [];

    public bool IsColumn
    {
        get;
        set
        {
            // Arranges the items even if the value is the same, and at once, without motion.
            field = value;
            Arrange();
        }
    }

    public void Build()
    {
        Clear();
        foreach (var (kind, groups) in GameControl.I.CleanModelDic)
            if (groups > 0)
                Add(IndentPrefabSizeConfig.Of(kind), groups);
        plate.Active = _rows.Count > 0;
        Arrange();
    }

    public void Clear()
    {
        _rows.Dispose();
        plate.Active = false;
    }

    /// <summary>
    /// Null for a kind that isn't listed; a completed kind is still found, though its node is
    /// inactive.
    /// </summary>
    public UiNode? Find(string kind) => _rows.Find(row => row.MyName == kind)?.sceneObject;

    public void Count(IEnumerable<string> kinds)
    {
        // Each mention takes off one group, so a kind named twice loses two. Kinds that aren't
        // listed are skipped.
        foreach (var kind in kinds)
            if (_rows.Find(row => row.MyName == kind) is { } row)
            {
                row.UpdateNum();
                // An earlier swell may have been under way, so the size starts from 1 again.
                row.sceneObject.LocalScale = Vector3.One;
                new Timeline()
                    .Add(row.sceneObject.Scale(Grown, Time))
                    .Add(row.sceneObject.Scale(1, Time))
                    .Call(() => Settle(row))
                    .OwnedBy(row.sceneObject);
            }
    }

    private void Arrange()
    {
        var shown = _rows.FindAll(row => row.sceneObject.Active);
        for (var i = 0; i < shown.Count; i++)
            shown[i].sceneObject.Spot = PlaceOf(i, shown.Count);
        SetLength(LengthFor(shown.Count));
    }

    private void Add(IndentPrefabSizeConfig kind, int groups)
    {
        var row = new TargetItem();
        row.Instantiate(template, plate);
        row.SetData(kind, groups, groupSize);
        _rows.Add(row);
    }

    // Removes a completed kind, and the others close the gap. Each plays a higher note than the one before; the last one has a sound of its own.
    private void Settle(TargetItem row)
    {
        // Already removed if groups were cleared in quick succession, or more than wanted.
        if (row.MyNum > 0 || !row.sceneObject.Active)
            return;
        row.sceneObject.Active = false;
        var shown = _rows.FindAll(other => other.sceneObject.Active);
        plate.Active = shown.Count > 0;
        var stars = AudioParams.AUDIO_STAR_GROUP;
        // The number of completed kinds picks the note: the first plays index 3, the second index
        // 4, and Math.Min holds it at the last entry when the notes run out.
        if (shown.Count > 0)
            Sounds.Play(stars[Math.Min(StarsOfTheEnd + _rows.Count - shown.Count, stars.Length) - 1]);
        for (var i = 0; i < shown.Count; i++)
            shown[i].sceneObject.MoveSpot(PlaceOf(i, shown.Count), Time);
        // Arrange finishes the motion with exact places, counted anew in case another kind was
        // completed or the direction changed meanwhile.
        Tweens.Number(IsColumn ? plate.Size.Y : plate.Size.X, LengthFor(shown.Count), Time, SetLength, plate).Then(Arrange);
    }

    private void SetLength(float length) => plate.Size = IsColumn ? plate.Size with { Y = length } : plate.Size with { X = length };

    /// <summary>
    /// Only a row is squeezed: eight kinds within 1000 get steps of 125 instead of 175.
    /// </summary>
    private float StepFor(int count) => IsColumn ? StepDown : MathF.Min(Step, widest / Math.Max(1, count));

    /// <summary>
    /// Three kinds in a row at full step need 3 * 175 + 20 = 545.
    /// </summary>
    private float LengthFor(int count) => count * StepFor(count) + Edge;

    private Vector2 PlaceOf(int index, int count)
    {
        // Centres the items around 0: three at a step of 175 lie at -175, 0 and 175. In a column
        // the sign is turned, so the first item gets the greatest Y.
        var way = StepFor(count) * (index - (count - 1) / 2f);
        return IsColumn ? new Vector2(0, -way) : new Vector2(way, 0);
    }
}
