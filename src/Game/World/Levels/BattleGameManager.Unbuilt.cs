namespace Game;

/// <summary>Runs the game of a scene where there is fighting.</summary>
public partial class BattleGameManager : BaseGameManager
{
    /// <summary>The boss of the present battle.</summary>
    public Commander? EnemyBossCharacter { get; set; }

    /// <summary>The player who owns the room, by its number in the scene.</summary>
    public int RoomOwnerNetworkID { get; set; } = -1;

    /// <summary>Names the players' voice chat.</summary>
    public string VoiceChatGUID { get; set; } = "";

    /// <summary>Gives a character all that it can do and suffer in a fight.</summary>
    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<NewAttackProcess>();
        character.AddQXComponent<DamageProcess>();
        character.AddAndRunQXComponent<AttackUpdateProcess>();
    }

    /// <summary>Takes the ways between the monsters' places.</summary>
    public void InitNaviTransforms() => Unbuilt.Tell();

    /// <summary>Stops the fight.</summary>
    public void GameEnd() => Unbuilt.Tell();

    /// <summary>The boss has come.</summary>
    public void OnBossAppear() => Unbuilt.Tell();

    /// <summary>Slows everything down for some seconds.</summary>
    public void SlowTime(float timeScale, float sustainTime) => Unbuilt.Tell();

    /// <summary>Has the camera look at somebody, while the player only watches.</summary>
    public void CameraTarget(Commander target) => Unbuilt.Tell();
}
