using MultiGame;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>A monster, which the server moves, or its own mind where there is no server.</summary>
public partial class Monster : Commander
{
    public NetMonster? NetInfo => _peerInfo as NetMonster;

    public override bool OnCreate(IObjectInfo info)
    {
        if (info is not NetworkObjInfo { _networkInfo: NetMonster peer }) return false;
        if (!MonsterRow.Map_.TryGetValue(info.GetTblID(), out var row))
        {
            Log.Info($"TBL.MonsterTable.Monster IDX:{info.GetTblID()} 존재 하지 않습니다.");
            return false;
        }
        displayName = TextExtension.GetText(row.Name);
        SetName($"{info.GetNetworkSceneID()}[{displayName}]");
        _pathID = row.Resource_Path_ID;
        spawnPos = peer.SpawnPosition;
        AiController = GetComponent<AI.AIController>();
        CharacterInfoHelper.SetMonsterInfo(this, row, peer.level);
        if (!base.OnCreate(info)) return false;

        Battle.IsTargetPossible = row.isTargetPossible;
        Battle.InitializeBattleState();
        Part?.SetTransparent(Stat.Kind is EPlayerKind.Our or EPlayerKind.Neutral ? row.VisibilityAlly : row.VisibilityEnemy);
        if (!Stat.HasAuthority) RemoveController();
        else if (AiController) AI.BehaviorTree.Drive(AiController);
        return true;
    }
}
