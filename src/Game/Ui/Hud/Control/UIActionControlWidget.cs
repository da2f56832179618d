using System.Collections;
using Engine.UI;
using MultiGame;
using TBL.ContentsTable;
using TBL.NPCTable;

namespace Game;

/// <summary>The buttons for what the own character stands before: to talk, to open, to travel.</summary>
public partial class UIActionControlWidget : UIHUD
{
    private const string Exchange = "UIExchangeScene";
    private const string CountryWithoutExchange = "KR";
    private const float SecondsToBeNoticed = 1;

    /// <summary>From the main one on.</summary>
    [Authored] private UIActionControlButton[] _controlButtons = [];

    public bool IsShow { get; private set; }

    /// <summary>What offers its actions now.</summary>
    public IInteract? InteractObject { get; private set; }

    private UIActionControlButton? MainButton => _controlButtons is [var main, ..] ? main.Live() : null;

    /// <summary>Offers one action of a thing.</summary>
    public void ShowInteract(IInteract obj, int reactionID)
    {
        Show(obj);
        MainButton?.ShowInteract(obj, reactionID);
    }

    /// <summary>Offers what a person has to say and to sell.</summary>
    public void Init(IInteract obj)
    {
        if (Global.ObjectManager.FindByNID<Commander>(obj.GetNetworkSceneID()) is not { _objectType: eObjectType.NPC } person)
        {
            Hide();
            return;
        }
        Show(obj);
        if (!NPC.Map_.TryGetValue(person.tableIDX, out var row)) return;
        var next = 0;
        foreach (var reaction in row.ReactionID)
            if (next < _controlButtons.Length && IsOffered(reaction)) _controlButtons[next++].ShowInteract(obj, reaction);
    }

    public void InteractTriggerExit(IInteract obj)
    {
        if (!IsShowInteractButton() || ReferenceEquals(obj, InteractObject)) Hide();
    }

    public void Hide()
    {
        InteractObject = null;
        IsShow = false;
        foreach (var button in _controlButtons)
            if (button && button.Owner.Active) button.Hide();
        SetActive(false);
    }

    public bool IsShowInteractButton() => IsShow && MainButton is { } main && main.Owner.Active;

    /// <summary>The player is at something that takes time.</summary>
    public bool IsInteractPrgoress() => IsShowInteractButton() && MainButton!.IsInProgress;

    public void OnTap() => MainButton?.OnTap();

    /// <summary>Begins the talk, when one is offered.</summary>
    public void OnTalk() => Array.Find(_controlButtons, static button => button && button.IsReactionConversation()).Live()?.OnTap();

    /// <summary>People notice a moment later who has come.</summary>
    /// <param name="wanted">Somebody else may stand nearer.</param>
    public static IEnumerator PressWhenOffered(NonPlayer? wanted, Action<UIActionControlWidget> press)
    {
        var end = Clock.GameTime + SecondsToBeNoticed;
        while (Clock.GameTime < end)
        {
            if (Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live() is not { } actions) yield break;
            if (actions.IsShowInteractButton())
            {
                if (Global.UIManager.IsNetworkCommunicationProgress()) yield break;
                if (wanted.Live() is { } person && !ReferenceEquals(actions.InteractObject, person) && person.IsWithinReach()) actions.Init(person);
                press(actions);
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>None while nobody here leads to the screen.</summary>
    public Rect? FindButtonTo(string screen) => Array.Find(_controlButtons, button => button && button.IsShow && button.Screen == screen)?.Owner.GetComponent<Rect>();

    public override void FinalizeHUD()
    {
        base.FinalizeHUD();
        Hide();
    }

    /// <summary>Nothing is offered in the beginning, unless the character stands before something already.</summary>
    protected override void OnStarted()
    {
        if (!IsShow) Hide();
    }

    protected override void OnFrame()
    {
        if (IsShow && OwnPlayer.Current is { Battle.IsDeathState: true }) Hide();
    }

    private void Show(IInteract obj)
    {
        SetActive(true);
        InteractObject = obj;
        IsShow = true;
        foreach (var button in _controlButtons) button.Owner.SetActive(false);
    }

    /// <summary>A service whose screen does not exist would lead nowhere.</summary>
    private static bool IsOffered(int reactionID)
    {
        if (reactionID < 1) return false;
        if (TBL.Reaction.ReactionGroup.Map_.GetValueOrDefault(reactionID) is not { ContentsID: >= 1 } service) return true;
        return Services.IsThere(service.ContentsID)
            && !(Global.LoginManager.RegionInfo?.Name == CountryWithoutExchange && Contents.Map_[service.ContentsID].UIMainClassName == Exchange);
    }
}
