using Engine.UI;

namespace Game;

/// <summary>Finds the state of toggles by numbers that their owner gives them.</summary>
[Authored]
public partial class ToggleController
{
    public Toggle[] toggleGroup = [];

    private readonly List<ToggleItem> toggleItemList = [];
    private bool matchFlag;

    /// <summary>Gives each toggle the number at its place; as many as there are toggles.</summary>
    public void MatchToggle(int[] groupID)
    {
        if (groupID.Length != toggleGroup.Length) return;
        matchFlag = true;
        toggleItemList.Clear();
        for (var i = 0; i < groupID.Length; i++) toggleItemList.Add(new ToggleItem(groupID[i], toggleGroup[i]));
    }

    /// <summary>Whether the toggle of a number is on; without numbers, everything counts as on.</summary>
    public bool CheckToggle(int toggleID)
    {
        if (toggleItemList.Count == 0) return true;
        if (!matchFlag) return false;
        foreach (var item in toggleItemList)
            if (item.ToggleID == toggleID) return item.toggle.IsOn;
        return false;
    }

    public sealed record ToggleItem(int ToggleID, Toggle toggle);
}
