namespace Game;

/// <summary>A thing of a collection: still missing, newly had and worth something, or written down.</summary>
public sealed partial class UIDictionaryItemSlot : Component
{
    [Authored] private ItemSlot _itemSlot = null!;
    [Authored] private SceneObject _objNewState = null!;
    [Authored] private SceneObject _objDisableState = null!;
    [Authored] private SceneObject _objSelectState = null!;

    public void SetData(DictionaryItemData data, int itemId, bool selected, Action onClick)
    {
        _itemSlot.SetItemSloatData(new t_local_item(itemId), 0, (_, _) => onClick());
        _objNewState.Show(data.IsCleard(itemId) && !data.IsRecivedReward(itemId));
        _objDisableState.Show(!data.IsCleard(itemId));
        _objSelectState.Show(selected);
    }
}
