using DB.game;

namespace Game;

/// <summary>Which guardians can be awakened.</summary>
public static partial class GuardianAwakenManager
{
    /// <summary>Announces that somebody awakened a guardian.</summary>
    public static void OpenPopupAwaken(CharacterUid character_uid, string name, string msg, out string popupMsg)
    {
        Unbuilt.Tell();
        popupMsg = "";
    }

    /// <summary>A guardian can be awakened, and the player has not seen it yet.</summary>
    public static bool IsAwaken() => Unbuilt.Answer(false);

    /// <summary>A guardian that the page of awakening offers.</summary>
    public static bool IsUseGuardian(t_guardian checkGuardian) => Unbuilt.Answer(false);

    /// <summary>The player has seen which guardians can be awakened.</summary>
    public static void UpdateAwaken() => Unbuilt.Tell();
}
