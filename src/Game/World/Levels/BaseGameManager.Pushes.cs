/*
 * Applies to the local scene what the channel reports of characters, props, quests and monster
 * drops. Scene ids are resolved through Find, and a null result either ends the handler or travels
 * on as a missing partner. Results land in the character's Battle or animation, in
 * CommanderStatistic, or go out as events through Global.EventTriggerManager. Health and rage are
 * overwritten with the value sent.
 */
using System.Numerics;
using MultiGame;
using OutGame;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

// What the channel tells of characters and props. Who is gone is passed over; the event is raised for those who count.
public partial class BaseGameManager
{
    private const int MonsterAppears = 2600000, MonsterReturns = 2600100;

    public virtual void OnNetCharacterDeath(int deathSceneId, int attackerSceneId)
    {
        // Either side may be null here. The events below carry the raw ids, so they are raised
        // even if neither character is found.
        CommanderStatistic.AddDefeat(Find<Commander>(attackerSceneId), Find<Commander>(deathSceneId));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SetState, CharacterState.Dead, deathSceneId, attackerSceneId);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.CharacterDeathMessage, deathSceneId, attackerSceneId);
    }

    public virtual void OnNetRagePoint(int sceneId, float remain)
    {
        if (Find<Commander>(sceneId) is { } character) character.Battle.RpCurPoint = remain;
    }

    public void OnNetPlayerHeal(int sceneId, int healerSceneId, eHealType healType, int typeIndex, float heal, HealthPoint remainHealthPoint)
    {
        if (Find<Commander>(sceneId) is not { } character) return;
        var healer = Find<Commander>(healerSceneId);
        // A healer who is gone costs only this local effect; the health sent is still stored
        // below.
        if (healer) character.Battle.LocalHeal(healer, heal, healType);
        // Read after LocalHeal and before the sent value is stored, so the difference is what that
        // value changed. With a heal of 500, health 900 and 1000 remaining, AddHeal gets 500 and
        // 100.
        var before = character.Battle.HealthPoint;
        character.Battle.HealthPoint = remainHealthPoint;
        CommanderStatistic.AddHeal(healer, character, heal, character.Battle.HealthPoint - before);
    }

    public void OnQuestCompleted(int questId, RewardInfo reward) => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.QuestClear, questId, reward);

    public void OnNetPropInteractState(int sceneId, int operatorSceneId, ePropState state)
    {
        var prop = Find<QXInteractProp>(sceneId);
        // Raised even when the prop or its operator was not found, so listeners must bear null for
        // both.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PropInteractState, prop!, Find<Commander>(operatorSceneId)!);
        prop?.OnSetStateInteract(operatorSceneId);
    }

    public void OnNetMonsterSpawnBroadCast(int monsterId, int targetSceneId, bool isRespawn)
    {
        // An unknown monster id finds no row and ends here like a row without the broadcast flag.
        if (Array.Find(MonsterRow.Array_, row => row.Monster_ID == monsterId) is { MonsterDropBroadcast: true } monster)
            Global.UIManager.OpenMsgPopup(isRespawn ? MonsterReturns : MonsterAppears, null, null, TextExtension.GetText(monster.Name));
    }

    public void OnNetMonsterDropRewardBroadCast(int attackerSceneId, string characterName, int monsterId, int targetSceneId, RewardInfo reward) =>
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MonsterDropReward, characterName, monsterId, reward);

    /// <summary>Plays what a character of another client has begun. A monster acts where it is said to.</summary>
    /// <param name="radY">The heading in radians.</param>
    public void HandleAnimState(int sceneId, int stateHash, float normalizedTime, Vector3 position, float radY)
    {
        // A character over which this client has authority is left alone, and so is a dead one,
        // whose pose a late message would otherwise replace.
        if (Find<Commander>(sceneId) is not { Stat.HasAuthority: false, Battle.IsDeathState: false } character || character.Anim.Live() is not { } animation) return;
        // A blow that was broken off never tells that its slow motion is over.
        character.OnSlomo(0);
        // A hash of 0 starts no animation, yet a monster is still handed its position and heading
        // below.
        if (stateHash != 0) animation.PlayAnimState(stateHash, 0);
        if (character is Monster) character.NetworkSceneObject.Live()?.NetworkSceneTransform.ProcessAnimState(stateHash, normalizedTime, position, radY * Rotation.Degrees);
    }

    public void ChangeAnimSpeed(int sceneId, float speed)
    {
        if (Find<Commander>(sceneId) is { Stat.HasAuthority: false } character) character.AnimatorSpeed = speed;
    }

    protected static T? Find<T>(int sceneId) where T : QXObject => Global.ObjectManager.FindByNID<T>(sceneId).Live();
}
