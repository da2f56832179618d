/*
 * Declares what the tabs may use of their page: the shared widgets, the animation keys, a few
 * flags and the calls for locking, sorting and notices. The flags are plain properties that hold
 * what callers set. The methods go through Unbuilt.Tell, or through Unbuilt.Answer with a fixed
 * value, and touch neither widgets nor flags; only SetSkipUpdateInfo changes state.
 */
using Engine.UI;

namespace Game;

/// <summary>Everything about the player's guardians, in tabs that share their lists, buttons and stage.</summary>
public partial class UIGuardianScene : UIScene
{
    /// <summary>
    /// These keys are the argument for PlayAnim, which takes a hash and not a name.
    /// </summary>
    public static readonly int Anim_GrowthIdle = TextHash.Of("Anim_Growth_Idle");
    public static readonly int Anim_EnchantIdle = TextHash.Of("Anim_Enchant_Idle");
    public static readonly int Anim_GrowthResult = TextHash.Of("Anim_Growth_Result");
    public static readonly int Anim_ComposeIdle = TextHash.Of("Anim_Compose_Idle");
    public static readonly int Anim_EnchantResult = TextHash.Of("Anim_Enchant_Result");
    public static readonly int Anim_ComposeSingleResult = TextHash.Of("Anim_Compose_Single");
    public static readonly int Anim_ComposeMultiResult = TextHash.Of("Anim_Compose_Multi");
    public static readonly int Anim_Awaken_Idle = TextHash.Of("Anim_Awaken_Idle");
    public static readonly int Anim_Awaken_Fail = TextHash.Of("Anim_Awaken_Fail");
    public static readonly int Anim_Awaken_Result = TextHash.Of("Anim_Awaken_Result");
    public static readonly int Anim_Change_Idle = TextHash.Of("Anim_Change_Idle");
    public static readonly int Anim_Change_Result_Gold = TextHash.Of("Anim_Change_Result_Gold");
    public static readonly int Anim_Change_Result_Red = TextHash.Of("Anim_Change_Result_Red");

    // Shared by the tabs.
    [Authored] public UIGuardianInvenList guardianInvenList = null!;
    /// <summary>
    /// Emptied and hidden at each change of tab, so a tab must not expect its materials to remain.
    /// </summary>
    [Authored] public UIGuardianMaterialList guardianMaterialList = null!;
    [Authored] public UIGuardianCatalogList guardianCatalogList = null!;
    [Authored] public UIGuardianSortingPopup sortingPopup = null!;
    /// <summary>
    /// Loses its click handlers when the tab changes; a tab that shows it has to set its own.
    /// </summary>
    [Authored] public Button btnAutoSelect = null!;
    [Authored] public QXToggle toggleGuardianInfoMode = null!;
    [Authored] public Button btnEquip = null!;

    /// <summary>The way back is closed: something is asked for or shown.</summary>
    public bool isBackLocked { get; set; }

    /// <summary>Changes of guardians wait until their scene has been played.</summary>
    public bool skipUpdateInfo { get; set; }

    /// <summary>
    /// Starts as true, so changes stay closed until the game mode has been checked.
    /// </summary>
    public bool isReadOnlyMode { get; set; } = true;

    public UIGuardianPreviewScene? guardianPreviewScene { get; set; }

    /// <summary>
    /// -1 stands for no open tab and is no valid index into the tabs.
    /// </summary>
    public int SelectContentsIndex => Unbuilt.Answer(-1);

    public void PlayAnim(int animHashKey) => Unbuilt.Tell();

    /// <param name="textDescId">A text.</param>
    public void ShowGuardianDesc(int textDescId) => Unbuilt.Tell();

    /// <summary>
    /// Takes the uid alone; callers do not say whether to lock or unlock.
    /// </summary>
    public void TryToggleGuardianLock(GuardianUid guardianUid) => Unbuilt.Tell();

    /// <param name="extensionAddCount">How many steps the player has afterwards.</param>
    public void TryGuardianInvenExtention(int extensionAddCount) => Unbuilt.Tell();

    public void SetSorting(SortOrderType orderType, bool ascendingOrder) => Unbuilt.Tell();

    /// <summary>As <see cref="SetSorting"/>, but guardians that can be awakened lead.</summary>
    public void SetAwakeSorting(SortOrderType orderType, bool ascendingOrder) => Unbuilt.Tell();

    public void OnEvent_GoToShop(eCostType costType) => Unbuilt.Tell();

    public void RefreshGuardianAwakenNoti() => Unbuilt.Tell();

    /// <summary>
    /// Accepts null for the arguments and for single entries.
    /// </summary>
    public void OnUpdateGuardianInfo(object?[]? args) => Unbuilt.Tell();

    /// <summary>
    /// Does the same as the property's setter, in a form that can be passed as a delegate.
    /// </summary>
    public void SetSkipUpdateInfo(bool value) => skipUpdateInfo = value;

    public void UpdateGuardianInvenCount() => Unbuilt.Tell();

    /// <summary>
    /// Callers must be ready for null, when there is no slot to point at.
    /// </summary>
    public Transform? GetGuardianSlotRectTrans() => Unbuilt.Answer<Transform?>(null);
}
