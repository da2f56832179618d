/*
 * Maps short names to the template names of effects, as compile-time strings. A constant's name
 * often differs from its value, so a template has to be looked up by the value.
 */
namespace Const;

/// <summary>Templates of effects.</summary>
public static class EffectID
{
    public const string Hit = "Eff_PC_Damage_Normal";
    public const string RageMarble = "RageMarbleEffect";
    public const string Coin = "FX_Coin01";
    public const string Fired = "Fired";
    public const string Heal = "Heal";
    public const string Captured = "Captured";
    /// <summary>
    /// The four plain combo effects carry "_01_" after the character's name, while the smash,
    /// reversal, dash and guard effects below do not; a name put together from parts has to allow
    /// for that.
    /// </summary>
    public const string Eff_PC_Durmalek_01_Combo01 = "Eff_PC_Durmalek_01_Combo01";
    public const string Eff_PC_Durmalek_01_Combo02 = "Eff_PC_Durmalek_01_Combo02";
    public const string Eff_PC_Durmalek_01_Combo03 = "Eff_PC_Durmalek_01_Combo03";
    public const string Eff_PC_Durmalek_01_Combo04 = "Eff_PC_Durmalek_01_Combo04";
    public const string Eff_PC_Durmalek_Combo02_Smash = "Eff_PC_Durmalek_Combo02_Smash";
    public const string Eff_PC_Durmalek_Combo03_Smash = "Eff_PC_Durmalek_Combo03_Smash";
    public const string Eff_PC_Durmalek_Reversal_Attack01 = "Eff_PC_Durmalek_Reversal_Attack01";
    public const string Eff_PC_Durmalek_Reversal_Attack02 = "Eff_PC_Durmalek_Reversal_Attack02";
    public const string Eff_PC_Durmalek_Reversal_Attack03 = "Eff_PC_Durmalek_Reversal_Attack03";
    public const string Eff_PC_Durmalek_Dash = "Eff_PC_Durmalek_Dash";
    public const string Eff_PC_Durmalek_Guard = "Eff_PC_Durmalek_Guard";
    /// <summary>
    /// Light goes with number 02 and dark with 01, so the number does not follow the order here.
    /// </summary>
    public const string Eff_Spawn_Light = "FX_MonsterSpawn02_light";
    public const string Eff_Spawn_Dark = "FX_MonsterSpawn01_dark";
}
