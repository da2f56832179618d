using System.Collections;

namespace Game;

/// <summary>Shows how a character arrives in a dungeon, and to the own player where that is.</summary>
internal static class ArrivalScene
{
    private const float HiddenSeconds = 0.65f, SeenSeconds = 1;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>Whoever is gone on the way is left alone; the camera follows again in any case.</summary>
    public static IEnumerator Play(Commander? character)
    {
        if (character) Show(character, false);
        yield return Wait.Seconds(HiddenSeconds);
        if (character)
        {
            character.SetActingAnim(CharacterAnimatorHash.Appear, 0, false);
            Show(character, true);
        }
        if (character == null || character == OwnPlayer.Current) ShowSigns();
        yield return Wait.Seconds(SeenSeconds);
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.FollowCamera is { } camera) camera.IsUpdateFollow = true;
    }

    /// <summary>Shows somebody, or hides him with his name and guardian, which would be noticed without anybody.</summary>
    public static void Show(Commander character, bool isShown)
    {
        character.VisibleSkin(isShown);
        character.ShowHUD(isShown);
        if (character is not Player player || player.Guardian.Live() is not { } guardian) return;
        guardian.EnableRenderCuller = isShown;
        guardian.SetVisible(isShown);
    }

    private static void ShowSigns()
    {
        if (Ingame.IngameLevelType > 0) Global.UIManager.FindChildHUD<UIHeroZoneSignHUD>(eHUDName.HeroZoneSign)?.Open();
        else Global.UIManager.FindChildHUD<UIZoneSignHUD>(eHUDName.ZoneSign)?.Open();
        Global.UIManager.FindChildHUD<UIMinimapWidget>(eHUDName.Minimap)?.OnDungeonGameWarp();
    }
}
