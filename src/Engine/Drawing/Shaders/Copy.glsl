// Lays one picture over another target.
#include "Picture"

#ifndef VERTEX
void main()
{
    pixel = texture(_MainTex, at) * _TintColor;
}
#endif
