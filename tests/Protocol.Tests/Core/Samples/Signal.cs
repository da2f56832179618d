/*
 * Serves as a base message whose fields do not start at zero.
 */
using ZozivuVIR;

namespace Samples;

[Wire(7)]
public partial class Signal
{
    public Mood mood = Mood.Angry;
    public TimeSpan length = TimeSpan.MinValue;
}
