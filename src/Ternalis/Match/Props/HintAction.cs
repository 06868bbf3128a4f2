using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class HintAction(Node container, List<Item> returning) : Component
{
    protected override void OnAdded()
    {
        this.Listen(PropMessages.UseHint, wish => Use(wish.IsFree));
        this.Listen(PropMessages.PointOut, PointOut);
    }

    private void Use(bool isFree)
    {
        if (!Slots.Cantouch)
            return;

        // Skip the kinds of toys that are flying back to the board.
        var excluded = returning.Where(item => item.IsAlive).Select(item => item.myName).ToHashSet();
        var items = ByKind(container.All<Item>());
        if (!isFree)
        {
            // Skip kinds with a toy still in flight. They can't be completed now, and the hint would be wasted.
            var busy = items.Where(kind => kind.Any(item => item.State == ItemState.Ready)).Select(kind => kind.Key).ToHashSet();
            items = ByKind(items.Where(kind => !busy.Contains(kind.Key)).SelectMany(kind => kind));
        }

        var chosen = Choose(items, excluded);
        if (chosen.Count == 0 || !PropUse.Pay(PropType.NOTICE, isFree))
            return;
        foreach (var item in chosen)
            Slots.MoveItemToSlot(item, slow: true);
    }

    private void PointOut()
    {
        if (!Slots.Cantouch)
            return;
        foreach (var item in Choose(ByKind(container.All<Item>()), []))
            item.SetOutLineForTip();
    }

    // Needed kinds come first, because HintChoice chooses new kinds from the start.
    private static ILookup<string, Item> ByKind(IEnumerable<Item> items) =>
        items.OrderBy(item => GameControl.I.CleanModelDic.GetValueOrDefault(item.myName) > 0 ? 0 : 1).ToLookup(item => item.myName);

    private static IReadOnlyList<Item> Choose(ILookup<string, Item> items, ICollection<string> excluded)
    {
        var inRow = Slots.Row.Kinds.Select(kind => KeyValuePair.Create(kind.Key, kind.Count()));
        var chosen = HintChoice.Choose(inRow, items, item => item.State == ItemState.Normal, excluded);
        return chosen.Count <= Slots.FreePlaces ? chosen : [];
    }
}
