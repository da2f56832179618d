/*
 * Copies a control row into the PlayerControlInfo component of a character, which is added if it
 * isn't there yet. The row fills the limits of recognition and the default camera; a Town row
 * under the same id also fills a second camera for towns. Both go through SetCamera, and
 * LoadCameraControlInfo comes last, when the values and the owner are in place.
 */
using TBL.PlayerControlInfoTable;
using ControlRow = TBL.PlayerControlInfoTable.PlayerControlInfo;

namespace Game;

public static partial class CharacterInfoHelper
{
    /// <summary>How the player aims and how the camera stands; a character without a row keeps the defaults.</summary>
    public static void SetPlayerControlInfoFromDataTable(Commander owner, int playerControlInfoId)
    {
        var control = owner.GetComponent<PlayerControlInfo>() ?? owner.GO.AddComponent<PlayerControlInfo>();
        // An id of 0 or below stops here, with the component present but otherwise untouched. A
        // positive id without a row only skips the copying: the owner is still set and the camera
        // info loaded.
        if (playerControlInfoId <= 0) return;
        if (ControlRow.Map_.TryGetValue(playerControlInfoId, out var row))
        {
            control.recognizeMaxDistance = row.recognizeMaxDistance;
            control.recognizeDistanceIgnoreAngle = row.recognizeDistanceIgnoreAngle;
            control.recognizeAngle = row.recognizeAngle;
            control.recognizeMinHeight = row.recognizeMinHeight;
            control.recognizeMaxHeight = row.recognizeMaxHeight;
            control.reviveEnableUpdateCycleTime = row.reviveEnableUpdateCycleTime;
            SetCamera(control.defaultCameraControlInfo, row);
            // Without a Town row the town camera isn't touched at all; it doesn't receive a copy
            // of the default values.
            if (Town.Map_.TryGetValue(playerControlInfoId, out var town)) SetCamera(control.townCameraControlInfo, row, town);
        }
        control.OwnerCharacter = owner;
        control.LoadCameraControlInfo();
    }

    /// <summary>
    /// The values up to aimingSensitivity come from the control row for both cameras; only the free
    /// view can differ in town.
    /// </summary>
    private static void SetCamera(CameraControlInfo camera, ControlRow row, Town? town = null)
    {
        camera.targetNearFarRatioScale = row.targetNearFarRatioScale;
        camera.cameraAnchorNearHeight = row.cameraAnchorNearHeight;
        camera.cameraAnchorFarHeight = row.cameraAnchorFarHeight;
        camera.cameraAnchorRightOffset = row.cameraAnchorRightOffset;
        camera.cameraNearViewAngle = row.cameraNearViewAngle;
        camera.cameraFarViewAngle = row.cameraFarViewAngle;
        camera.cameraMinViewAngle = row.cameraMinViewAngle;
        camera.cameraMaxViewAngle = row.cameraMaxViewAngle;
        camera.frontViewDistance = row.frontViewDistance;
        camera.frontViewMaxDistance = row.frontViewMaxDistance;
        camera.backViewDistance = row.backViewDistance;
        camera.minViewDistance = row.minViewDistance;
        camera.aimingSensitivity = row.aimingSensitivity;

        // Only null falls back to the control row, which happens when no town is passed. A 0 in
        // the Town row counts as a value and wins over the control row.
        camera.freeViewCameraAnchorHeight = town?.freeViewCameraAnchorHeight ?? row.freeViewCameraAnchorHeight;
        camera.freeViewCameraAnchorRightOffset = town?.freeViewCameraAnchorRightOffset ?? row.freeViewCameraAnchorRightOffset;
        camera.freeViewMinViewDistance = town?.freeViewMinViewDistance ?? row.freeViewMinViewDistance;
        camera.freeViewMaxViewDistance = town?.freeViewMaxViewDistance ?? row.freeViewMaxViewDistance;
        camera.freeViewViewDistanceSensitivity = town?.freeViewViewDistanceSensitivity ?? row.freeViewViewDistanceSensitivity;
        camera.freeViewRotationSensitivity = town?.freeViewRotationSensitivity ?? row.freeViewRotationSensitivity;
    }
}
