using TBL.WorldMap;

namespace Game;

public partial class Level
{
    /// <summary>What is there, or not, in one world that the scene serves.</summary>
    public List<ObjectActivateInfo> levelObjectActivateInfo = [];
    public List<ObjectMaterianInfo> levelObjectMaterialInfo = [];
    public List<PlayerCameraInfo> levelPlayerCameraInfo = [];

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private void ApplyLevelActivateInfo()
    {
        if (levelObjectActivateInfo.Find(Serves) is not { } info) return;
        foreach (var shown in info.activateList) shown.Live()?.SetActive(true);
        foreach (var hidden in info.deactivateList) hidden.Live()?.SetActive(false);
    }

    private void ApplyLevelMaterialInfo()
    {
        foreach (var info in levelObjectMaterialInfo)
            if (info.renderer.Live() is { } renderer && info.mat.Live() is { } material && Serves(info)) renderer.Material = material;
    }

    /// <summary>The last one that fits gives the picture its colours.</summary>
    private void ApplyPlayerCameraInfo()
    {
        if (Camera.Main.Live()?.GetComponent<HDROutput>() is not { } output) return;
        foreach (var info in levelPlayerCameraInfo)
        {
            if (info.worldType != eWorldType.NONE && info.worldType != Ingame.WorldType) continue;
            if (info.ingameId != 0 && info.ingameId != Ingame.IngameID || info.levelType != Ingame.IngameLevelType) continue;
            output.ColorGradingLUT = info.lut;
        }
    }

    /// <summary>Zones are told apart by their area path, dungeons by their difficulty; elsewhere the scene stays as it is.</summary>
    private static bool Serves(WorldVariation info) => info.worldType == Ingame.WorldType && info.worldType switch
    {
        eWorldType.Town or eWorldType.HuntingField => Zone.Find(Ingame.IngameID) is { } zone && (info.ingameId == 0 || info.ingameId == zone.ScenePathID),
        eWorldType.Dungeon => info.levelType == Ingame.IngameLevelType,
        _ => false,
    };

    /// <summary>A change of the scene for one of the worlds that share it.</summary>
    [Authored]
    public abstract partial class WorldVariation
    {
        public eWorldType worldType = eWorldType.Dungeon;

        /// <summary>0 stands for all.</summary>
        public int ingameId;
        public int levelType;
    }

    /// <summary>Shows and hides objects.</summary>
    [Authored]
    public sealed partial class ObjectActivateInfo : WorldVariation
    {
        public List<SceneObject?> activateList = [];
        public List<SceneObject?> deactivateList = [];
    }

    /// <summary>Paints an object otherwise.</summary>
    [Authored]
    public sealed partial class ObjectMaterianInfo : WorldVariation
    {
        public Renderer? renderer;
        public Material? mat;
    }

    /// <summary>Changes the colours of the whole picture; for it, NONE stands for all worlds.</summary>
    [Authored]
    public sealed partial class PlayerCameraInfo : WorldVariation
    {
        public Texture? lut;
    }
}
