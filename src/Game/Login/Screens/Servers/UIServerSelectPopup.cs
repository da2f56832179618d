/*
 * Handles the popup's life and its list of servers. Init has to come first: it stores the
 * callbacks, resets the choices and starts RefreshRegion, which fetches the data, shows the tabs
 * and sets the buttons' handlers. The chosen tab fills _curTabRegionInfos, and
 * _selectedRegionIndex counts in that list, not in _regionInfos. The popup does not enter a server
 * itself: OnConnect and OnBackButton report through _onConnect and _onCancel and then close it.
 */
using Engine.UI;

namespace Game;

/// <summary>Where the player chooses a server, or one of the account's characters on any of them.</summary>
public sealed partial class UIServerSelectPopup : UIPopup
{
    private const float RefreshPause = 3;
    private const int NoNewCharacters = 1205000;

    /// <summary>Shown when the servers are known.</summary>
    [Authored] private SceneObject?[] _contents = [];
    [Authored] private Toggle?[] _tabs = [];
    [Authored] private Button _connectLatest_Btn = null!;
    [Authored] private TextGraphic _connectLatest_Btn_Text = null!;
    [Authored] private Button _findCharacter_Btn = null!;
    [Authored] private Button _connect_Btn = null!;
    [Authored] private Button _cancel_Btn = null!;
    [Authored] private Button _refreshRegion_Btn = null!;
    [Authored] private Transform _serverSlotList_TF = null!;
    [Authored] private SceneObject _serverSlot_Obj = null!;

    private string _accountUid = "";
    private int _lastRegionIndex = -1;
    private Action<Region, ulong>? _onConnect;
    private Action<bool>? _onCancel;

    /// <summary>0 recommended servers, 1 events, 2 all.</summary>
    private int _curTabIndex;
    private int _selectedRegionIndex = -1;
    private int _selectedCharacterIndex = -1;

    /// <summary>The lists could be shown once; later failures leave them open.</summary>
    private bool _initialized;

    /// <param name="onConnect">Hears the region, and the character that shall come first or 0.</param>
    /// <param name="onCancel">Hears whether the player has to sign in anew.</param>
    public void Init(string accountUid, int lastRegionIndex, Action<Region, ulong> onConnect, Action<bool> onCancel)
    {
        (_accountUid, _lastRegionIndex, _onConnect, _onCancel) = (accountUid, lastRegionIndex, onConnect, onCancel);
        (_curTabIndex, _selectedRegionIndex, _selectedCharacterIndex) = (0, -1, -1);
        // The tabs and the button for the latest server stay out of sight until RefreshRegion
        // knows what to show on them.
        foreach (var tab in _tabs) tab.Show(false);
        _serverSlot_Obj.Show(false);
        _connectLatest_Btn.Show(false);
        RefreshRegion().LeaveRunning();
    }

    public async Task RefreshRegion()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // After a failure RefreshData has already told the player, so the rows and handlers simply
        // stay as they are.
        if (!await RefreshData() || this == null) return;
        _contents.Show(true);
        ShowTabs();
        ShowLatest();
        _findCharacter_Btn.OnClick.Set(() => RefreshCharacter().LeaveRunning());
        _connect_Btn.OnClick.Set(OnClick_ConnectByServer);
        _cancel_Btn.OnClick.Set(OnBackButton);
        _refreshRegion_Btn.OnClick.Set(OnClick_RefreshRegion);
        _initialized = true;
    }

    public void OnTabChanged(int tabIndex)
    {
        _curTabIndex = tabIndex;
        // FindAll builds a new list in the same order. The last tab uses _regionInfos itself,
        // which works because a fetch replaces that list and does not alter it.
        _curTabRegionInfos = tabIndex switch
        {
            0 => _regionInfos.FindAll(static info => info._region.is_recommendation),
            1 => _regionInfos.FindAll(static info => info._region.is_event),
            _ => _regionInfos,
        };
        // The position is kept, not the server: the sixth of all servers, index 5, becomes index 1
        // on a tab with two. The -1 of a fresh start becomes 0.
        _selectedRegionIndex = Math.Clamp(_selectedRegionIndex, 0, Math.Max(0, _curTabRegionInfos.Count - 1));
        using var slots = new PooledRows<Rect>(_serverSlotList_TF);
        for (var i = 0; i < _curTabRegionInfos.Count; i++) DrawServer(slots.Next(), _curTabRegionInfos[i], i);
    }

    public void OnClick_ServerSlot(int index)
    {
        var before = _selectedRegionIndex;
        _selectedRegionIndex = index;
        // The row chosen before loses its mark and the new one gains it. ElementAtOrDefault passes
        // over an index outside the list, and an entry without a row is skipped.
        foreach (var place in (int[])[before, index])
            if (_curTabRegionInfos.ElementAtOrDefault(place) is { _slot: { } slot } info) DrawServer(slot, info, place);
    }

    public void OnClick_ConnectByServer()
    {
        // On an empty tab there is no entry at the index, and the tap does nothing.
        if (_curTabRegionInfos.ElementAtOrDefault(_selectedRegionIndex) is not { _region: var region }) return;
        // A region closed to new characters still admits an account that already has one there.
        if (!region.valid_create_character && CountCharacters(region) == 0) Global.UIManager.OpenMsgPopup(NoNewCharacters);
        else OnConnect(region, 0);
    }

    public void OnClick_RefreshRegion()
    {
        // Taps are held back for RefreshPause, however soon the answer comes.
        _refreshRegion_Btn.Interactable = false;
        CallLater(nameof(ActivateRefreshRegionBtn), RefreshPause);
        RefreshRegion().LeaveRunning();
    }

    /// <summary>
    /// The chosen server, the latest server and a chosen character all connect through here. The
    /// receiver is called before the popup closes.
    /// </summary>
    public void OnConnect(Region region, ulong characterUid)
    {
        Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.SERVER_SELECT_TOKEN);
        _onConnect?.Invoke(region, characterUid);
        OnClose(true);
    }

    /// <summary>Leaves the list of characters first.</summary>
    public void OnBackButton()
    {
        if (_characterList_Obj is { Active: true })
        {
            // RefreshCharacter turns -1 into 0, so the list of characters opens at its first entry
            // next time.
            _selectedCharacterIndex = -1;
            _characterList_Obj.SetActive(false);
            RefreshRegion().LeaveRunning();
            return;
        }
        _onCancel?.Invoke(false);
        OnClose(true);
    }

    private void ShowTabs()
    {
        // The last tab is always shown, so the search for a shown tab below cannot fail. There are
        // three places here, so _tabs may hold three toggles at most.
        bool[] isShown = [_regionInfos.Exists(static info => info._region.is_recommendation), _regionInfos.Exists(static info => info._region.is_event), true];
        // The open tab may have lost its servers in this fetch. With no recommended servers but
        // some events, tab 0 gives way to tab 1, and the selection starts afresh.
        if (!isShown[_curTabIndex]) (_curTabIndex, _selectedRegionIndex) = (Array.IndexOf(isShown, true), -1);
        for (var i = 0; i < _tabs.Length; i++)
        {
            // The handler needs a copy for each pass, as the loop's variable is shared and would
            // have its final value by the time of a tap.
            var tab = i;
            _tabs[i].Show(isShown[i]);
            if (_tabs[i].Live() is { } toggle) toggle.OnValueChanged.Set(isOn => { if (isOn) OnTabChanged(tab); });
        }
        // Without a living toggle nothing would call OnTabChanged for this tab, so it is called
        // directly.
        if (_tabs.ElementAtOrDefault(_curTabIndex) is { } current && current) Utility.IsOnForce(current, true);
        else OnTabChanged(_curTabIndex);
    }

    private void ShowLatest()
    {
        // When the region is unknown or no longer offered, the button still appears, but with a
        // dash and out of use.
        var latest = _regionInfos.Find(info => info._region.region_index == _lastRegionIndex);
        _connectLatest_Btn_Text.Text = latest?.Name ?? "-";
        if (_connectLatest_Btn == null) return;
        _connectLatest_Btn.Interactable = latest is not null;
        if (latest is not null) _connectLatest_Btn.OnClick.Set(() => OnConnect(latest._region, 0));
        _connectLatest_Btn.Owner.SetActive(true);
    }

    private void ActivateRefreshRegionBtn()
    {
        _refreshRegion_Btn.Interactable = true;
    }
}
