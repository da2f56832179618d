/*
 * Maps short names to the names of floating display templates, as compile-time strings. The popup
 * variants are told apart by suffixes such as "_PC" and "_Critical", and the number templates by a
 * colour at the end.
 */
namespace Const;

/// <summary>Templates that float over characters.</summary>
public static class UIID
{
    public const string PopupHUD = "PopupHUDText";
    public const string PopupHUD_Critical = "PopupHUDText_Critical";
    public const string PopupHUD_PC = "PopupHUDText_PC";
    public const string PopupHUD_PC_Critical = "PopupHUDText_PC_Critical";
    public const string PopupHUD_PC_Heal = "PopupHUDText_PC_Heal";
    public const string PopupHUD_PC_Money = "PopupHUDText_PC_Money";
    /// <summary>
    /// The player's template is "PlayerHUD", while plain "ActorHUD" belongs to the NPC constant
    /// below; do not derive either value from its constant's name.
    /// </summary>
    public const string ActorHUDPC = "PlayerHUD";
    public const string ActorHUDNPC = "ActorHUD";
    public const string PopupHUD_Buff = "PopupHUDText_Buff";
    public const string PopupHUD_Debuff = "PopupHUDText_Debuff";
    /// <summary>
    /// The value is spelled "Qte", not "QTE".
    /// </summary>
    public const string QTEStatusHUD = "QteStatusHUD";
    public const string NumberComboRed = "NumberComboRed";
    public const string NumberComboOrange = "NumberComboOrange";
    public const string NumberDamageRed = "NumberDamageRed";
    public const string NumberDamageSilver = "NumberDamageSilver";
    public const string NumberDamageGreen = "NumberDamageGreen";
    public const string NumberDamageOrange = "NumberDamageOrange";
    public const string NumberDamageYellow = "NumberDamageYellow";
}
