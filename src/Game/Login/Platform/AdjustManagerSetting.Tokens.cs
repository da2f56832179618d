/*
 * Names the reported steps as constants, which AdjustManager can write to the developer log as
 * they stand. Each value is the constant's name in lower case without _TOKEN, and no value occurs
 * twice, so a log line leads back to one constant.
 */
namespace Game;

// The events that are reported. A service that is connected one day names them by tokens of its own.
public sealed partial class AdjustManagerSetting
{
    /// <summary>
    /// As a const, a value is copied into the code that uses it, so an assembly built against an
    /// old value keeps it until it is rebuilt.
    /// </summary>
    public const string RESOURCES_START_TOKEN = "resources_start";
    public const string RESOURCES_END_TOKEN = "resources_end";
    public const string LOGIN_SUCCESS_TOKEN = "login_success";
    public const string SERVER_SELECT_TOKEN = "server_select";
    public const string NEW_CHARACTER_TOKEN = "new_character";
    public const string CUTSCENE_01_TOKEN = "cutscene_01";
    public const string CUTSCENE_02_TOKEN = "cutscene_02";
    /// <summary>
    /// Quests run from 001 to 013 without a gap, padded to three digits, while the cutscenes above
    /// have two.
    /// </summary>
    public const string QUEST_001_TOKEN = "quest_001";
    public const string QUEST_002_TOKEN = "quest_002";
    public const string QUEST_003_TOKEN = "quest_003";
    public const string QUEST_004_TOKEN = "quest_004";
    public const string QUEST_005_TOKEN = "quest_005";
    public const string QUEST_006_TOKEN = "quest_006";
    public const string QUEST_007_TOKEN = "quest_007";
    public const string QUEST_008_TOKEN = "quest_008";
    public const string QUEST_009_TOKEN = "quest_009";
    public const string QUEST_010_TOKEN = "quest_010";
    public const string QUEST_011_TOKEN = "quest_011";
    public const string QUEST_012_TOKEN = "quest_012";
    public const string QUEST_013_TOKEN = "quest_013";
    public const string TUTORIAL_001_TOKEN = "tutorial_001";
    public const string TUTORIAL_002_TOKEN = "tutorial_002";
    /// <summary>
    /// Levels go in steps of 5 up to 40 and in steps of 10 from there to 200, so 45 has no event.
    /// The number is padded to three digits: level 5 is level_005, and a name put together from a
    /// plain 5 would match nothing here.
    /// </summary>
    public const string LEVEL_005_TOKEN = "level_005";
    public const string LEVEL_010_TOKEN = "level_010";
    public const string LEVEL_015_TOKEN = "level_015";
    public const string LEVEL_020_TOKEN = "level_020";
    public const string LEVEL_025_TOKEN = "level_025";
    public const string LEVEL_030_TOKEN = "level_030";
    public const string LEVEL_035_TOKEN = "level_035";
    public const string LEVEL_040_TOKEN = "level_040";
    public const string LEVEL_050_TOKEN = "level_050";
    public const string LEVEL_060_TOKEN = "level_060";
    public const string LEVEL_070_TOKEN = "level_070";
    public const string LEVEL_080_TOKEN = "level_080";
    public const string LEVEL_090_TOKEN = "level_090";
    public const string LEVEL_100_TOKEN = "level_100";
    public const string LEVEL_110_TOKEN = "level_110";
    public const string LEVEL_120_TOKEN = "level_120";
    public const string LEVEL_130_TOKEN = "level_130";
    public const string LEVEL_140_TOKEN = "level_140";
    public const string LEVEL_150_TOKEN = "level_150";
    public const string LEVEL_160_TOKEN = "level_160";
    public const string LEVEL_170_TOKEN = "level_170";
    public const string LEVEL_180_TOKEN = "level_180";
    public const string LEVEL_190_TOKEN = "level_190";
    public const string LEVEL_200_TOKEN = "level_200";
    public const string CONTENTS_GUARDIAN_FESTIVAL_TOKEN = "contents_guardian_festival";
    /// <summary>
    /// Sent with SendTrackRevenue, a name shows up in the log alone, without amount or currency.
    /// </summary>
    public const string IAP_HARD_TOKEN = "iap_hard";
    public const string IAP_PKG_TOKEN = "iap_pkg";
}
