/*
 * Carries out one operation of a level script by matching its type and handing its fields to the
 * manager, screen or character it concerns. CarryOut keeps no state: a target is looked up at the
 * moment of the call, and one that is not there turns the operation into nothing, without a second
 * try. An operation that matches no case is passed over in the same way.
 */
using LevelDesign;
using Maths;
using TBL.PathInfoTable;

namespace Game;

/// <summary>What a client does when the script of a level tells it to. Which of it a world reacts to is said by its network manager.</summary>
internal static class LevelOperations
{
    public static void CarryOut(LDOperateBase operation)
    {
        switch (operation)
        {
            case LDOperateAnimTrigger play:
                Global.ObjectManager.FindByNID<QXProp>(play._target).Live()?.OnPlayAnim(play._triggerName);
                break;
            case LDOperateActiveObject change:
                Global.ObjectManager.FindByNID<QXObject>(change._networkSceneID).Live()?.Owner.SetActive(change._active);
                break;
            // An ID that the table does not have fails the condition, so no scene starts. Boss
            // scenes go through the dungeon's manager, the others through Main with no popup list.
            case LDOperateCutScene play when CutScenePath.Map_.TryGetValue(play._tblID, out var scene):
                if (!scene.IsBoss) Main.Instance.Live()?.PlayCutScene(scene, play._isHidePlayer, null);
                else Level.Instance.Live()?.GetGameMgr<DungeonGameManager>()?.PlayCutScene(scene, play._isHidePlayer);
                break;
            case LDOperateCutSceneWithPopup play when CutScenePath.Map_.TryGetValue(play._tblID, out var scene):
                Main.Instance.Live()?.PlayCutScene(scene, play._isHidePlayer, play._popupList);
                break;
            case LDOperateLeaveStoryMode:
                Main.Instance.Live()?.LeaveStoryMode().LeaveRunning();
                break;
            case LDOperateThumbnailConversation speech:
                Global.UIManager.FindChildHUD<UIThumbnailConversationBox>(eHUDName.ThumbnailConversationBox)?.Init(speech._thumbnailConversationID, null);
                break;
            case LDOperateTeleport way when OwnPlayer.Current is { } player:
                player.SetPosition(way._destination);
                // Only Y is replaced, by the script's angle times Rotation.Degrees; X and Z stay
                // as they were.
                player.SetEulerAngles(player.TF.EulerAngles with { Y = way._radY * Rotation.Degrees });
                break;
            case LDOperateMyCharacterActive change:
                OwnPlayer.Current?.GetActorObject().Live()?.Owner.SetActive(change._active);
                break;
        }
    }
}
