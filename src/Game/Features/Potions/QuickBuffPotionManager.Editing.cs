namespace Game;

// The player chooses a potion and a place, in either order.
public static partial class QuickBuffPotionManager
{
    private const int AlreadyInUse = 5120100;

    /// <summary>A place was let go, or an empty one touched: every potion can be chosen again.</summary>
    public static Action? OnQuickUseBuffItemInventory
    {
        get => Now.PlaceReleased;
        set => Now.PlaceReleased = value;
    }

    /// <summary>Whether a potion was chosen for which there is no place yet; its item; its kind.</summary>
    public static Action<bool, int, int>? OnQuickSlotsIndicate
    {
        get => Now.ItemChosen;
        set => Now.ItemChosen = value;
    }

    public static bool IsEditMode => Now.IsEditing;

    /// <summary>-1 for none.</summary>
    public static int ChosenPlace => Now.ChosenPlace;

    /// <summary>0 for none.</summary>
    public static int ChosenItem => Now.ChosenItem;

    public static void SetEditMode(bool isEdit)
    {
        if (Now.IsEditing == isEdit) return;
        Now.IsEditing = isEdit;
        RefreshBuffItem(isInit: false);
    }

    public static void SelectQuickIndex(int quickIndex, bool isOn)
    {
        if (!isOn)
        {
            Now.PlaceReleased?.Invoke();
            Now.ChosenPlace = -1;
            return;
        }
        Now.ChosenPlace = quickIndex;
        if (Now.ChosenItem > 0)
        {
            if (!UseBuffItemIndex(quickIndex, Now.ChosenItem)) RefreshBuffItem(isInit: false);
        }
        else if (Now.Places?[quickIndex] is null) Now.PlaceReleased?.Invoke();
        else DisuseBuffItemIndex(quickIndex);
    }

    public static void SelectBuffItemId(int buffItemId, bool isOn)
    {
        if (FindCarried(buffItemId) is not { } kind)
        {
            RefreshBuffItem(isInit: false);
            return;
        }
        Now.ChosenItem = isOn ? buffItemId : 0;
        if (!isOn || Now.ChosenPlace < 0) Now.ItemChosen?.Invoke(isOn, buffItemId, kind.buffData.ItemBuffGroup);
        else if (!UseBuffItemIndex(Now.ChosenPlace, buffItemId)) RefreshBuffItem(isInit: false);
    }

    /// <summary>Puts a potion into a place. One of its kind can only be replaced where it stands.</summary>
    public static bool UseBuffItemIndex(int quickIndex, int buffItemId)
    {
        if (quickIndex < 0 || Now.Places is not { } places || FindCarried(buffItemId) is not { } kind) return false;
        var (held, group) = (places[quickIndex]?.BuffItem, kind.buffData.ItemBuffGroup);
        if (held?.itemData.ID == buffItemId || CheckItemBuffGroup(group) && held?.buffData.ItemBuffGroup != group)
        {
            Global.UIManager.OpenMsgPopup(AlreadyInUse);
            return false;
        }
        places[quickIndex] = new UseBuffItemData(kind);
        SaveQuickBuffSetting();
        RefreshBuffItem(isInit: false);
        return true;
    }

    public static void DisuseBuffItemIndex(int quickIndex)
    {
        if (Now.Places is not { } places || places[quickIndex] is null) return;
        places[quickIndex] = null;
        SaveQuickBuffSetting();
        RefreshBuffItem(isInit: false);
    }

    private static BuffItemData? FindCarried(int itemId) => Now.Carried.Find(kind => kind.itemData.ID == itemId);
}
