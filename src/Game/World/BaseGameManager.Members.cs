using MultiGame;

namespace Game;

/// <summary>Runs the game of one scene.</summary>
public partial class BaseGameManager : Component
{
    /// <summary>True while every character's actions are frozen.</summary>
    public bool IsStopAllAction { get; set; }

    /// <summary>What the server said of the own character.</summary>
    public NetPlayer? MyPlayerPeer => null;

    /// <summary>The camera rig.</summary>
    public QXCameraMan? CameraMan => null;

    /// <summary>True where there is fighting.</summary>
    public virtual bool IsInBattle => false;

    /// <summary>Plays the music of the scene.</summary>
    public void PlayBGM() => Unbuilt.Tell();

    /// <summary>Tells of contents that something opened.</summary>
    public void CheckContentNotiPopup(List<int> groups) => Unbuilt.Tell();

    /// <summary>Makes the own character.</summary>
    public void CreatePlayerCommander() => Unbuilt.Tell();

    /// <summary>Makes what has joined the channel.</summary>
    public virtual void OnNetJoinPlayer(NetObject peer) => Unbuilt.Tell();

    /// <summary>Leaves for a zone.</summary>
    public void OutgameTransition(bool keepAuto, eWorldType worldType, int zoneID) => Unbuilt.Tell();
}
