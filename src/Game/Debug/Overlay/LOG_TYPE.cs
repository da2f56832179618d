/*
 * Numbers the lists and their colours, which are indexed by these values, so they must run from 0
 * without gaps.
 */
namespace Game;

/// <summary>The lists of the developers' log.</summary>
public enum LOG_TYPE
{
    HIDE = 0,
    DEBUG = 1,
    WARNING = 2,
    ERROR = 3,
    EXCEPTION = 4,
    NETWORK = 5,
    PAGE = 6,
    WIDGET = 7,
    INGAME = 8,
    DATA = 9,
    RESOURCE = 10,
    CHARACTER = 11,
    AI = 12,
    NOTIFICATION = 13,
    PLUGIN = 14,
    PROFILE = 15,
    PATH = 16,
    MAX_INDEX = 17,
}
