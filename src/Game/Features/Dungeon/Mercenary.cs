/*
 * Builds a hired companion from its table row and its network peer. OnCreate fills in the name,
 * path and starting place before the base class creates the body, and readies the battle state
 * after it. OnStarted then hooks the animation's movement, and Destroy unhooks it.
 */
using MultiGame;
using UIExtension;
using MercenaryRow = TBL.Mercenary.Mercenary;

namespace Game;

/// <summary>Somebody who was hired, and goes along without a player. Its steps are those of its animation.</summary>
public partial class Mercenary : Commander
{
    public NetMonster? NetInfo => _peerInfo as NetMonster;

    public override bool OnCreate(IObjectInfo info)
    {
        // Without a table row or a network peer the creation fails here, before any field is
        // written.
        if (!MercenaryRow.Map_.TryGetValue(info.GetTblID(), out var row) || info is not NetworkObjInfo { _networkInfo: { } peer }) return false;
        displayName = TextExtension.GetNickName(row.Name);
        SetName($"{info.GetNetworkSceneID()}[{displayName}]");
        _pathID = row.ResorucePath;
        spawnPos = peer.position;
        AiController = GetComponent<AI.AIController>();
        CharacterInfoHelper.SetMercenaryInfo(this, row);
        if (!base.OnCreate(info)) return false;

        Battle.InitializeBattleState();
        RemoveController();
        return true;
    }

    public override void Destroy()
    {
        base.Destroy();
        OnAnimationMove -= AnimatorMove;
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // The base update goes first, so the step works on this frame's state.
        StepOnGround();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        OnAnimationMove += AnimatorMove;
    }
}
