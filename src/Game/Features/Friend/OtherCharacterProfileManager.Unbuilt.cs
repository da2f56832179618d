/*
 * Hands each call to Unbuilt.Tell and uses neither the uid nor the two callbacks.
 */
namespace Game;

/// <summary>Shows other players.</summary>
public static partial class OtherCharacterProfileManager
{
    public static void ShowOtherCharacterProfile(CharacterUid character_uid, Action<UIOtherCharacterProfilePage>? onOpenCallback, Action? onCloseCallback) =>
        Unbuilt.Tell();
}
