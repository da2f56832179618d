using System.Collections;

namespace Game;

/// <summary>
/// Puts parts on a body and takes them off, ties them to its skeleton, and lets effects reach them. While it is told to, it also
/// watches whether the character is in the picture.
/// </summary>
public sealed partial class CharacterRootPart : CharacterRenderPart
{
    private const string CharacterShaders = "Quillmoth";

    private readonly List<CharacterPartInfo> characterPartInfos = [];

    /// <summary>Of the loads that still run.</summary>
    private readonly List<int> _ticket = [];

    private Routine? _OnInitializePartsCoroutine;

    /// <summary>The body that it serves.</summary>
    public new ActorObject? Owner { get; set; }

    /// <summary>In the order in which their slots were first used.</summary>
    public List<CharacterPartInfo> CharacterPartInfos => characterPartInfos;

    /// <summary>True once the parts that the body came with are tied to it.</summary>
    public bool IsInitializeParts { get; private set; }

    public void SetOwner(ActorObject actor) => Owner = actor;

    public void Initialize()
    {
        InitializeParts(0);
        RefreshRenderPart();
    }

    /// <summary>Ties the parts that are there to the body, once in its life.</summary>
    /// <param name="layerId">The layer that they are put on; 0 leaves them where they are.</param>
    public void InitializeParts(int layerId)
    {
        if (IsInitializeParts) return;
        _OnInitializePartsCoroutine?.Stop();
        _OnInitializePartsCoroutine = Global.StartRoutine(TieParts(layerId));
    }

    /// <summary>Finds anew what effects have to reach.</summary>
    public void InitializeMaterialEffectors() => AddMaterialEffector<MaterialEffector>(Owner.Live()?.GO, includeInactive: true, "");

    /// <summary>What is worn in a slot, whatever the name's case.</summary>
    public CharacterPartInfo? GetCharacterPartInfo(string partName) =>
        characterPartInfos.Find(info => info.partName.Equals(partName, StringComparison.OrdinalIgnoreCase));

    /// <summary>Lets go of everything that still goes on.</summary>
    public void OnRelease()
    {
        ClearMaterialEffectors();
        foreach (var ticket in _ticket) Global.ResourceManager.CancelTicket(ticket);
        _ticket.Clear();
        _OnInitializePartsCoroutine?.Stop();
        _OnInitializePartsCoroutine = null;
    }

    /// <summary>Reads a colour of three numbers, 0 to 255.</summary>
    public static bool GetColor(string parameter, string separator, ref Color color)
    {
        if (parameter.Length == 0 || separator.Length == 0 || parameter.Split(separator.ToCharArray()) is not [var red, var green, var blue]) return false;
        color = new Color(Channel(red), Channel(green), Channel(blue), color.A);
        return true;

        static float Channel(string text) => float.TryParse(text, out var value) ? value / 255 : 0;
    }

    protected override void OnFrame() => RenderCullerUpdate();

    protected override void OnDestroyed()
    {
        OnRelease();
        base.OnDestroyed();
    }

    private void RefreshRenderPart() => InitializeMaterialEffectors();

    private IEnumerator TieParts(int layerId)
    {
        foreach (var info in characterPartInfos)
        {
            foreach (var part in info.partObjectList)
            {
                SetLayer(part, layerId);
                InitializePartObject(part);
            }
        }
        yield return Wait.EndOfFrame;
        RefreshRenderPart();
        _OnInitializePartsCoroutine = null;
        IsInitializeParts = true;
    }

    /// <summary>Ties a part to the skeleton and makes its materials open to effects.</summary>
    private void InitializePartObject(SceneObject? partObject)
    {
        if (partObject == null || Owner == null || !Owner._animationModule) return;
        // A hidden body is dressed, too.
        var body = Owner.GetComponentInChildren<Animator>(includeInactive: true);
        foreach (var part in partObject.GetComponentsInChildren<CharacterPart>(includeInactive: true)) part.Initialize(body);
        foreach (var renderer in partObject.GetComponentsInChildren<Renderer>(includeInactive: true))
            if (renderer.SharedMaterial.Live()?.Shader.Contains(CharacterShaders, StringComparison.OrdinalIgnoreCase) == true)
                renderer.Owner.EnsureComponent<MaterialEffector>();
    }

    private static void SetLayer(SceneObject part, int layerId)
    {
        if (layerId != 0) part.SetLayerRecursively(layerId);
    }
}
