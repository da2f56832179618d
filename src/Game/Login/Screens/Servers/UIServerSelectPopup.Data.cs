/*
 * Loads what both lists show. RefreshData asks for the regions first and then for the account's
 * characters, because Take ties each character to a region entry of the same fetch. When a step
 * fails, Tell opens a message, and what follows it depends on whether the player must sign in
 * anew.
 */
using OutGame;
using TBL.ServerList;

namespace Game;

public sealed partial class UIServerSelectPopup
{
    private const int SignInTooLate = 1202000, DidNotWork = 1204000;

    private List<RegionInfo> _regionInfos = [];
    private List<RegionInfo> _curTabRegionInfos = [];

    /// <summary>Those who played last come first.</summary>
    private List<CharacterInfo> _characterInfos = [];

    /// <summary>Fetches servers and characters; false when the player has been told why that failed.</summary>
    public async Task<bool> RefreshData()
    {
        // The pattern matches neither null nor an empty list, so both count as failure.
        if (await Global.LoginManager.AskForRegions() is not [_, ..] regions)
        {
            Tell(DidNotWork, isSignedOut: false);
            return false;
        }
        // OrderBy is stable: regions with equal Order keep the sequence in which they arrived.
        _regionInfos = [.. regions.Select(static region => new RegionInfo(region, ServerList.Find((short)region.region_index))).OrderBy(static info => info.Order)];
        var login = Global.LoginManager;
        // Without a Firebase sign-in the account is named by the uid that Init was given.
        var (result, characters) = Global.FirebaseManager.IsAuthenticated()
            ? await login.GetAccountCharacterListAsync()
            : await login.GetAccountCharacterListAsync(_accountUid);
        switch (result)
        {
            case eAuthResult.Success: Take(characters ?? []); return true;
            case eAuthResult.Fail_AuthTime: Tell(SignInTooLate, isSignedOut: true); return false;
            case eAuthResult.NeedReSignIn: Tell(DidNotWork, isSignedOut: true); return false;
            default: Tell(DidNotWork, isSignedOut: false); return false;
        }
    }

    private void Take(List<RegionCharacterList> lists)
    {
        // Characters in a region that was not fetched are dropped. The sort runs across all
        // regions together, not within each.
        var characters =
            from list in lists
            let region = _regionInfos.Find(info => info._region.region_index == list.region_index)
            where region is not null
            from character in list.character_list
            orderby character.logout_date descending
            select new CharacterInfo(region, character);
        _characterInfos = [.. characters];
        _findCharacter_Btn.Interactable = _characterInfos.Count > 0;
    }

    private int CountCharacters(Region region) => _characterInfos.Count(info => info._regionInfo._region.region_index == region.region_index);

    private void Tell(int message, bool isSignedOut) => Global.UIManager.OpenMsgPopup(message, () =>
    {
        if (isSignedOut) Global.FirebaseManager.SignOut(true);
        // A sign-out closes the popup in any case. Otherwise it closes only if the lists were
        // never shown, since there would be nothing to go back to.
        if (this == null || !isSignedOut && _initialized) return;
        _onCancel?.Invoke(true);
        OnClose(true);
    });
}
