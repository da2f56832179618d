using System.Numerics;
using DB;
using MultiGame;
using TBL.ContentsTable;
using TBL.GuildTable;
using TBL.Reaction;

namespace Game;

// What the player can do with a person when the own character stands near.
public partial class NonPlayer
{
    private const int GuildEliteContent = 21508;
    private const int TooManySubQuests = 2501000;
    private const int ConnectionLost = 1001;

    /// <summary>The player was offered this person's actions.</summary>
    private bool _isOffered;

    private static UIActionControlWidget? ActionButtons =>
        Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live();

    private static bool CanTakeSubQuest =>
        RecordHost.Player.quest.Count(quest => quest.tbl_quest?.QuestType == eQuestType.Sub)
        < eConstValue.SUBQUEST_MAXQUANTITY.GetConstValue();

    /// <summary>How near one has to come to talk.</summary>
    public float InteractRange => _tbl_npc!.InteractRange;

    /// <summary>A quest leads to this person. The others leave what a quest asks for to whoever stands beside them.</summary>
    public bool IsAskedFor => _quest_info is not null;

    public int GetNetworkSceneID() => NetworkSceneId;

    public bool IsWithinReach() => OwnPlayer.Current is { } own && Vector3.Distance(TF.Position, own.TF.Position) <= InteractRange;

    /// <summary>The player chose one of the person's actions.</summary>
    public void OnInteract(int ID)
    {
        StopAutomaticPlay();
        if (!ReactionGroup.Map_.TryGetValue(ID, out var reaction)) return;
        if (reaction.ContentsID >= 1) OfferContent(reaction);
        else if (reaction.Conversation < 1) OpenContentsAction(reaction.ContentsID);
        else if (_quest_info?.tbl_questTask is { ObjectiveType: eQuestObjectiveTargetType.NPC_Conversation, ObjectiveID: [var conversation, ..] })
            Global.QuestManager.OpenConversationBox(conversation, RequestActionAsync);
        else if (_acceptableQuests.Count == 0) Global.QuestManager.OpenConversationBox(reaction.Conversation, null);
        else if (CanTakeSubQuest) RequestQuestAccept();
        else Global.UIManager.OpenMsgPopup(TooManySubQuests);
    }

    public void OpenContentsAction(int id)
    {
        if (id != GuildEliteContent) Main.Instance!.OpenContentsAction(id);
        else if (Array.Find(EliteLevel.Array_, row => row.NPCID == tableIDX) is { } elite) GuildManager.GreetElite(elite.EliteID);
    }

    /// <summary>Tells the server that the player did here what the quest asks for.</summary>
    public void RequestActionAsync() => ReportAction().LeaveRunning();

    private async Task ReportAction()
    {
        // The quest may have ended while the two talked.
        if (_quest_info?.tbl_questTask is not { } task || OwnPlayer.Current is not { } own) return;
        if (Proxy is null) Main.Instance!.ExceptionTransitionScene(ConnectionLost, isCloseServer: true);
        else if (await Requests.Ask(server => server.RequestActionAsync(task.TargetID, task.ActionType, own.TF.Position))
            && this && ActionButtons is { IsActive: true } actions) actions.Init(this);
    }

    /// <summary>Takes the first quest that the person offers.</summary>
    public void RequestQuestAccept() => AcceptQuest().LeaveRunning();

    private async Task AcceptQuest()
    {
        if (_acceptableQuests.Count == 0 || OwnPlayer.Current is not { } own) return;
        var quest = _acceptableQuests[0].QuestID;
        if (await Requests.Ask(server => server.QuestGroupAccept(quest, own.TF.Position)) && this) UpdateAcceptedQuestList();
    }

    public void OnInteractTriggerEnter(Collider other)
    {
        if (OwnPlayer.Is(other)) Offer();
    }

    public void OnInteractTriggerStay(Collider other)
    {
        if (!OwnPlayer.Is(other) || !IsAskedFor && ActionButtons is { InteractObject: QXInteractProp { IsWanted: true } }) return;
        if (!_isOffered || ActionButtons is { } actions && (!actions.IsActive || IsNearer(actions.InteractObject, other.Transform.Position))) Offer();
    }

    public void OnInteractTriggerExit(Collider other)
    {
        if (!OwnPlayer.IsBody(other)) return;
        ActionButtons?.Hide();
        _isOffered = false;
    }

    private static void StopAutomaticPlay()
    {
        var setting = Global.GameManager.IngameSetting;
        if (setting.AutoBattleMode == eAutoModeType.None) return;
        setting.AutoBattleMode = eAutoModeType.None;
        if (setting.WorldType == eWorldType.Town) Global.AutoMoveManager.StopAutoMove();
    }

    private void OfferContent(ReactionGroup reaction)
    {
        if (ContentsOpenManager.GetContentsOpenStatus(reaction.ContentsID) == ContentsOpenStatus.NotOpen)
            ContentsOpenManager.ShowContentsNotOpenPopup(reaction.ContentsID);
        // A lesson lets nothing open but what it asks for.
        else if (Global.TutorialManager.AsksFor(Contents.Find(reaction.ContentsID)?.UIMainClassName)) OpenContentsAction(reaction.ContentsID);
        else
            Global.QuestManager.OpenConversationBox(reaction.Conversation, () => OpenContentsAction(reaction.ContentsID));
    }

    /// <summary>Two who took the buttons from each other in every tick would never let them appear.</summary>
    private bool IsNearer(IInteract? offered, Vector3 player) =>
        (offered as Component).Live() is not { } rival || Vector3.Distance(TF.Position, player) < Vector3.Distance(rival.Transform.Position, player);

    private void Offer()
    {
        if (ActionButtons is not { } actions) return;
        actions.Init(this);
        _isOffered = true;
    }

    /// <summary>Notices the player only around those who have something to offer.</summary>
    private void InitInteraction()
    {
        if (Owner.GetComponentInChildren<QXNonePlayerInteractCollider>(includeInactive: true) is not { } trigger) return;
        var offersActions = _tbl_npc!.ReactionID is [> 0, ..];
        if (offersActions) trigger.Init(this, InteractRange);
        trigger.Owner.SetActive(offersActions);
    }
}
