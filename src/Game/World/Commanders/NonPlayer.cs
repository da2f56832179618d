/*
 * Sets a person up from his table row and network record, and ties him to the course of his life
 * as an object. OnCreate fills what the quest and strolling code later reads: the row, and
 * spawnPos as the home he returns to. OnStarted then listens for quest and level changes and
 * starts the routines for talk and strolling; Destroy takes the listeners off again.
 */
using System.Numerics;
using MultiGame;
using TBL.NPCTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>
/// Somebody whom nobody fights: gives quests, keeps a shop, or merely lives there, strolls about and now and then says something.
/// </summary>
public partial class NonPlayer : Commander, IInteract
{
    private const float MarkerHeight = 0.05f;

    /// <summary>The row of this person.</summary>
    private NPC? _tbl_npc;
    private RecycleObject? _groundMarker;

    /// <summary>What the person offers beside talk.</summary>
    public NpcResponseType ResponseType { get; private set; } = NpcResponseType.None;

    public override bool OnCreate(IObjectInfo info)
    {
        // TryGetValue leaves _tbl_npc null for an unknown number, so the code that reads it with
        // "!" relies on this method having got past here.
        if (info is not NetworkObjInfo { _networkInfo: NetNPC peer } || !NPC.Map_.TryGetValue(info.GetTblID(), out _tbl_npc)) return false;
        // Without a monster row the person is still created, only without the name, table number
        // and path set here.
        if (MonsterRow.Map_.TryGetValue(_tbl_npc.MonsterID, out var monster))
        {
            CharacterInfoHelper.SetMonsterInfo(this, monster, monsterLevel: 1);
            _objectType = eObjectType.NPC;
            tableIDX = _tbl_npc.NPCID;
            displayName = TextExtension.GetText(_tbl_npc.Name);
            _pathID = _tbl_npc.Resource_Path_ID;
            SetName(displayName);
        }
        ResponseType = (NpcResponseType)_tbl_npc.ResponseType;
        spawnPos = peer.position;
        InitInteraction();
        MarkGround();
        if (!base.OnCreate(info)) return false;
        RemoveController();
        return true;
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        StepOnGround();
    }

    public override void Destroy()
    {
        if (_groundMarker) _groundMarker.Destroy(isImmediately: true);
        base.Destroy();
        Global.EventTriggerManager.DetachListener(OnUpdateAcceptedQuestList, QXEventTriggerType.QuestInfoChange);
        Global.EventTriggerManager.DetachListener(OnPlayerLevelUP, QXEventTriggerType.PlayerLevelup);
        OnAnimationMove -= AnimatorMove;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Global.EventTriggerManager.AddListener(OnPlayerLevelUP, QXEventTriggerType.PlayerLevelup);
        Global.EventTriggerManager.AddListener(OnUpdateAcceptedQuestList, QXEventTriggerType.QuestInfoChange);
        OnAnimationMove += AnimatorMove;
        Owner.Layer = (int)eObjectLayer.Friend;
        // The events tell only of later changes, so the first state of the quest sign is looked up
        // by hand.
        UpdateAcceptedQuestList();
        StartRoutine(Chatter());
        StartRoutine(PassTime());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The buttons may by now belong to somebody else, and then they stay.
        if (ActionButtons is { } actions && ReferenceEquals(actions.InteractObject, this)) actions.Hide();
    }

    /// <summary>The marker at the feet of those who keep something.</summary>
    private void MarkGround()
    {
        // An empty prefab name means that this person has no marker.
        if (_tbl_npc!.GroundFunctionPrefab.Length == 0) return;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(_tbl_npc.GroundFunctionPrefab);
        _groundMarker = Global.RecycleManager.GetInstance(template, TF, activate: true);
        if (_groundMarker) _groundMarker.Transform.SetLocal(Vector3.UnitY * MarkerHeight, Quaternion.Identity, Vector3.One);
    }
}
