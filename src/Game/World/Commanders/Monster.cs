/*
 * Creates a monster from its table row and the server's data, and shows the delayed effect of its
 * death attack. OnCreate fills in name, model row and stats before the base class builds the
 * character, and afterwards sets up battle and transparency. Last, Stat.HasAuthority decides
 * whether this client keeps the controller and runs the behaviour tree.
 */
using System.Collections;
using MultiGame;
using TBL.AiInfoTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>A monster, which the server moves, or its own mind where there is no server.</summary>
public partial class Monster : Commander
{
    public NetMonster? NetInfo => _peerInfo as NetMonster;

    /// <summary>Worth a long fight.</summary>
    public bool IsGreat => MonsterRow.Map_.GetValueOrDefault(tableIDX)?.MonsterGrade is eMonsterGradeType.ELITE or eMonsterGradeType.BOSS;

    public override bool OnCreate(IObjectInfo info)
    {
        // Anything but a network object carrying a NetMonster is refused before a field is
        // touched.
        if (info is not NetworkObjInfo { _networkInfo: NetMonster peer }) return false;
        if (!MonsterRow.Map_.TryGetValue(info.GetTblID(), out var row))
        {
            Log.Info($"TBL.MonsterTable.Monster IDX:{info.GetTblID()} 존재 하지 않습니다.");
            return false;
        }
        displayName = TextExtension.GetText(row.Name);
        SetName($"{info.GetNetworkSceneID()}[{displayName}]");
        // Set before the base creation because InitializeCharacterController looks up the sizes
        // with it.
        _pathID = row.Resource_Path_ID;
        spawnPos = peer.SpawnPosition;
        AiController = GetComponent<AI.AIController>();
        CharacterInfoHelper.SetMonsterInfo(this, row, peer.level);
        if (!base.OnCreate(info)) return false;

        Battle.IsTargetPossible = row.isTargetPossible;
        Battle.InitializeBattleState();
        Part?.SetTransparent(Stat.Kind is EPlayerKind.Our or EPlayerKind.Neutral ? row.VisibilityAlly : row.VisibilityEnemy);
        // Only the driving client goes on to start the behaviour tree, and only if the monster has
        // an AI component.
        if (!Stat.HasAuthority) RemoveController();
        else if (AiController) AI.BehaviorTree.Drive(AiController);
        return true;
    }

    /// <summary>Some are still dangerous a moment after they fell. Whom that hits the server says.</summary>
    public void Burst()
    {
        // A monster without a table row is looked up as 0; if no death attack is found, nothing
        // starts.
        if (DeathAttackInfo.Map_.TryGetValue(MonsterRow.Map_.GetValueOrDefault(tableIDX)?.Ai_ID ?? 0, out var last)) StartRoutine(ShowBurst(last));
    }

    private IEnumerator ShowBurst(DeathAttackInfo last)
    {
        // The place is read after this wait, so the effect appears where the monster is by then.
        yield return Wait.Seconds(last.ApplyTime);
        var effect = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(last.HitEffectResourcePath);
        if (effect) Global.RecycleManager.GetInstance(effect, TF.Position, TF.WorldRotation, null, activate: true);
    }
}
