using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>The ring under whoever fights in a team: blue on the player's own side, red on the other.</summary>
internal static class TeamMark
{
    private const string Own = "FX_Identifi_Indicator_Blue", Other = "FX_Identifi_Indicator_Red";

    private static readonly Vector3 s_height = new(0, 0.25f, 0);

    /// <summary>Whoever bears it already keeps it.</summary>
    public static void Show(Commander? character, eTeamType ownTeam, float size = 1)
    {
        if (character is not { _objectType: eObjectType.MONSTER or eObjectType.PLAYER }) return;
        var name = character.characterTeam == ownTeam ? Own : Other;
        if (character.TF.Find(name) || Global.AssetBundleManager.LoadAssetByKey<SceneObject>(name).Live() is not { } effect) return;
        var mark = effect.Copy(character.TF);
        mark.Name = name;
        (mark.Transform.LocalPosition, mark.Transform.LocalRotation, mark.Transform.LocalScale) = (s_height, Quaternion.Identity, new Vector3(size));
    }
}
