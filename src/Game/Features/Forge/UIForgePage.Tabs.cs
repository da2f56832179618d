/*
 * Swaps the workshop shown on the page: SetTab settles on an open tab, CloseContent destroys the
 * old workshop and ShowContent copies the new one from its template. Toggles, locks and templates
 * share one index, so their arrays must keep the same order and length. The common inventory panel
 * is a single object that moves between the page and the current workshop.
 */
using System.Collections;
using Engine.UI;

namespace Game;

// Each tab opens a workshop anew from its template.
public sealed partial class UIForgePage
{
    [Authored] private QXToggle[] toggleTabList = [];

    /// <summary>Beside the tabs, in their order.</summary>
    [Authored] private ContentLock[] _locks = [];
    [Authored] private ForgeContentWidget[] _contentPrefabList = [];
    [Authored] private Transform objForgeRoot = null!;
    [Authored] private Transform objContentRoot = null!;

    /// <summary>
    /// -1 until a workshop has been opened, which OpenFirstTab relies on.
    /// </summary>
    private int _selectIndex = -1;
    private ForgeContentWidget? _content;

    /// <param name="newIndex">A closed workshop gives way to the first open one.</param>
    public override void SetTab(int newIndex)
    {
        newIndex = Math.Clamp(newIndex, 0, toggleTabList.Length - 1);
        if (!_locks[newIndex].IsOpen) newIndex = Array.FindIndex(_locks, static tab => tab.IsOpen);
        if (newIndex < 0) return;
        base.SetTab(newIndex);
        if (newIndex == _selectIndex) return;
        CloseContent();
        _selectIndex = newIndex;
        ShowContent(_contentPrefabList[newIndex]);
        toggleTabList[newIndex].SetSilently(true);
        // What has just been seen is no longer new.
        _locks[newIndex].Check();
    }

    private void PrepareTabs()
    {
        for (var i = 0; i < toggleTabList.Length; i++)
        {
            // Copies for the lambdas: they would all share the loop's i, which equals the tab
            // count once the loop ends.
            var (index, tab) = (i, _locks[i]);
            tab.Show(_contentPrefabList[i].GetType().Name);
            toggleTabList[i].onPrePointerClick = _ => tab.Check();
            toggleTabList[i].OnValueChanged.Set(isOn =>
            {
                if (isOn) SetTab(index);
            });
        }
    }

    /// <summary>Whoever opened the page may have chosen a workshop meanwhile.</summary>
    private IEnumerator OpenFirstTab()
    {
        yield return Wait.EndOfFrame;
        if (_selectIndex < 0) SetTab(0);
    }

    private void CloseContent()
    {
        if (_content.Live() is not { } closed) return;
        _itemDetailPopup.Show(false);
        _toggleItemInfoMode.IsOn = false;
        // Moved out before the workshop is destroyed; as its child, the shared panel would be
        // destroyed with it.
        _objCommonUI.Transform.SetParent(objForgeRoot, false);
        closed.Owner.SetActive(false);
        EngineObject.Destroy(closed.Owner);
        _content = null;
    }

    private void ShowContent(ForgeContentWidget template)
    {
        var content = template.Copy(objContentRoot);
        _content = content;
        // The grid is reset before SetInvenList, in which the workshop sets up the grid and may
        // already choose a piece.
        invenItemSlot.ClearAllSelected();
        invenItemSlot.CheckDimmedCallback = null;
        _objEmptyItemListReason.Show(false);
        var showsThings = content.SetInvenList(invenItemSlot);
        _objCommonUI.Show(showsThings);
        if (showsThings && content.tfForgeCommonUIRoot is { } room) _objCommonUI.Transform.SetParent(room, false);
        _infoMode.Show(content.useItemInfoMode);
        if (content.useItemInfoMode) content.isItemInfoMode = _toggleItemInfoMode.IsOn;
        content.Owner.SetActive(true);
    }
}
