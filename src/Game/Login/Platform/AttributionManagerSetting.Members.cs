/*
 * Names two event tokens as constants, readable without an instance of the setting.
 */
namespace Game;

public sealed partial class AttributionManagerSetting
{
    public const string CUTSCENE_02_TOKEN = "hf2wq7";
    public const string CONTENTS_GUARDIAN_FESTIVAL_TOKEN = "gr9ne3";
}
