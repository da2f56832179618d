/*
 * Gives the sample operations a result code whose default is Failure.
 */
namespace Samples;

public enum Code
{
    Failure = 0,
    Success = 100101,
}
