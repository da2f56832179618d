/*
 * Hashes the names of the page's animation states once, when the type is initialised, into the
 * keys that PlayAnim takes. PlayAnim ignores a key whose state the animator lacks, so a name
 * changed here must change in the animator too, or nothing plays.
 */
namespace Game;

// What the page plays for its tabs.
public sealed partial class UIGuardianScene
{
    public static readonly int Anim_GrowthIdle = TextHash.Of("Anim_Growth_Idle");
    public static readonly int Anim_EnchantIdle = TextHash.Of("Anim_Enchant_Idle");
    public static readonly int Anim_GrowthResult = TextHash.Of("Anim_Growth_Result");
    public static readonly int Anim_ComposeIdle = TextHash.Of("Anim_Compose_Idle");
    public static readonly int Anim_EnchantResult = TextHash.Of("Anim_Enchant_Result");
    /// <summary>
    /// Composing shares one idle state but has separate results for single and multiple.
    /// </summary>
    public static readonly int Anim_ComposeSingleResult = TextHash.Of("Anim_Compose_Single");
    public static readonly int Anim_ComposeMultiResult = TextHash.Of("Anim_Compose_Multi");
    public static readonly int Anim_Awaken_Idle = TextHash.Of("Anim_Awaken_Idle");
    public static readonly int Anim_Awaken_Fail = TextHash.Of("Anim_Awaken_Fail");
    public static readonly int Anim_Awaken_Result = TextHash.Of("Anim_Awaken_Result");
    public static readonly int Anim_Change_Idle = TextHash.Of("Anim_Change_Idle");
    public static readonly int Anim_Change_Result_Gold = TextHash.Of("Anim_Change_Result_Gold");
    public static readonly int Anim_Change_Result_Red = TextHash.Of("Anim_Change_Result_Red");
}
