/*
 * Runs the list of the account's characters. RefreshCharacter fetches everything anew through
 * RefreshData and draws a row for each entry, while a tap redraws just the rows concerned.
 * _selectedCharacterIndex is a place in _characterInfos, so after a fetch the same number may mean
 * another character.
 */
using Engine.UI;

namespace Game;

public sealed partial class UIServerSelectPopup
{
    [Authored] private SceneObject _characterList_Obj = null!;
    [Authored] private Button _characterListClose_Btn = null!;
    [Authored] private Transform _characterSlotList_TF = null!;
    [Authored] private Button _connectByCharacter_Btn = null!;
    [Authored] private Button _refreshCharacter_Btn = null!;

    public async Task RefreshCharacter()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // The popup can be destroyed during the wait, and its objects must not be touched then.
        if (!await RefreshData() || this == null) return;
        _characterList_Obj.Show(true);
        _characterListClose_Btn.OnClick.Set(OnBackButton);
        _connectByCharacter_Btn.OnClick.Set(OnClick_ConnectByCharacter);
        _refreshCharacter_Btn.OnClick.Set(OnClick_RefreshCharacter);
        // With three characters -1 becomes 0 and 7 becomes 2. With none the inner Max keeps the
        // upper bound at 0, as Clamp throws when it lies below the lower one.
        _selectedCharacterIndex = Math.Clamp(_selectedCharacterIndex, 0, Math.Max(0, _characterInfos.Count - 1));
        using var slots = new PooledRows<Rect>(_characterSlotList_TF);
        for (var i = 0; i < _characterInfos.Count; i++) DrawCharacter(slots.Next(), _characterInfos[i], i);
    }

    public void OnClick_CharacterSlot(int index)
    {
        var before = _selectedCharacterIndex;
        _selectedCharacterIndex = index;
        foreach (var place in (int[])[before, index])
            if (_characterInfos.ElementAtOrDefault(place) is { _slot: { } slot } info) DrawCharacter(slot, info, place);
    }

    public void OnClick_ConnectByCharacter()
    {
        if (_characterInfos.ElementAtOrDefault(_selectedCharacterIndex) is { } info) OnConnect(info._regionInfo._region, info._characterDto.character_uid);
    }

    public void OnClick_RefreshCharacter()
    {
        // The pause runs from the tap, not from the end of the fetch.
        _refreshCharacter_Btn.Interactable = false;
        CallLater(nameof(ActivateRefreshCharacterBtn), RefreshPause);
        RefreshCharacter().LeaveRunning();
    }

    private void ActivateRefreshCharacterBtn()
    {
        _refreshCharacter_Btn.Interactable = true;
    }
}
