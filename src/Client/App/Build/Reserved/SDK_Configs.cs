// Switches of the build that turn nothing.

namespace ZovFramework;

public static partial class SDK_Configs
{
    public const bool Tutorial = true;
    public const bool OpenStore = true;
}
