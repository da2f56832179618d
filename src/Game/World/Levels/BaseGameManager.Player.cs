/*
 * Makes the own character and ties the camera and the controls to it. CreatePlayerCommander picks
 * the own peer and calls CreateCharacterSync, which comes back to CreatePlayerCharacter with the
 * finished character.
 */
using DB;
using MultiGame;

namespace Game;

public partial class BaseGameManager
{
    private const int PartMissing = 2500040;

    private static CharacterUid OwnUid => RecordHost.Player.character_uid;

    /// <summary>Makes the own character, once the channel has announced it.</summary>
    public void CreatePlayerCommander()
    {
        if (Network?.Peers is not { } peers) return;
        // If the channel's list lacks the own character, a peer found earlier is kept.
        MyPlayerPeer = peers.OfType<NetPlayer>().FirstOrDefault(peer => peer.CharacterUID == OwnUid) ?? MyPlayerPeer;
        if (MyPlayerPeer is { } own) CreateCharacterSync(own);
        else Log.Error($"The channel does not know the own character {OwnUid}.");
    }

    /// <summary>Hands a character to the player if it is the own one.</summary>
    public void CreatePlayerCharacter(int networkSceneId, NetPlayer peer, Commander character)
    {
        // Other players are made by the same path and end here, without camera or controls.
        if (peer.CharacterUID != OwnUid) return;
        _player = character;
        if (!StandingPlace.Ensure(character)) Ingame.OpenMessageID = PartMissing;
        if (_cameraMan) PlaceBehind(_cameraMan.Transform, character.Transform);
        // The character's own cameras are switched off so that they do not draw beside the rig's.
        foreach (var camera in character.Owner.GetComponentsInChildren<Camera>()) camera.Enabled = false;
        var controller = character.Owner.AddComponent<PlayerController>();
        PlayerController = controller;
        character.InitPlayerController(controller);
    }

    /// <summary>
    /// Takes the character's heading, levels the pitch and keeps the roll. A character at the
    /// origin facing along Z puts the rig at (0, 2, -10).
    /// </summary>
    private static void PlaceBehind(Transform rig, Transform character)
    {
        rig.EulerAngles = new(0, character.EulerAngles.Y, rig.EulerAngles.Z);
        rig.Position = character.Position - 10 * character.Forward + 2 * character.Up;
    }
}
