/*
 * Makes the light circle and the role camera from their templates on first use and hangs them on
 * the battlefield's node, so later cut-ins reuse them.
 */
namespace ZovGame;

// The two things that all cut-ins share.
public sealed partial class BattlefieldModule
{
    LightCircle? _roleBigSkillLightCircle;
    RoleCamera? _roleCamera;

    public static LightCircle RoleBigSkillLightCircle => Instance._roleBigSkillLightCircle ??= Instance.Keep<LightCircle>(LightCircle.Path);
    public static RoleCamera CachedRoleCamera => Instance._roleCamera ??= Instance.Keep<RoleCamera>(RoleCamera.Path);

    T Keep<T>(string template) where T : Component => ObjTools.CreateFromTemplate(Node, template)!.Get<T>()!;
}
