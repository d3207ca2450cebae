import QtQuick
import Tavello
import Tavello.Instructor

/// Says what the import of a folder will do, before it begins.
Question {
    id: dialog

    required property folderImportPlan plan
    property string step

    maximumWidth: 560
    title: qsTr("Importar carpeta")
    text: qsTr("\"%1\" se crea con la misma estructura que en tu computadora.").arg(plan.name)
    acceptText: plan.videoCount > 0 ? qsTr("Importar %n videos", "", plan.videoCount) : qsTr("Crear carpetas")

    function few(names: var): string {
        const most = 5;
        const more = names.length > most ? [qsTr("y %n más", "", names.length - most)] : [];
        return names.slice(0, most).concat(more).join("\n");
    }

    component Line: Label {
        width: parent.width
        visible: text !== ""
        size: 13
        wrapMode: Text.Wrap
    }

    Column {
        width: parent.width
        spacing: 6

        Line {
            weight: Font.DemiBold
            text: qsTr("%n videos para subir (%1)", "", dialog.plan.videoCount).arg(InstructorStorageStore.format(dialog.plan.bytes))
        }
        Line {
            text: qsTr("%n carpetas, dentro de %1", "", dialog.plan.folderCount).arg(dialog.plan.target)
        }
        Line {
            text: dialog.plan.alreadyThere > 0 ? qsTr("%n ya están en tu biblioteca y se saltean", "", dialog.plan.alreadyThere) : ""
        }
        Line {
            text: dialog.plan.underWay > 0 ? qsTr("%n se están subiendo ahora y se saltean", "", dialog.plan.underWay) : ""
        }
        Line {
            text: dialog.plan.replacedCount > 0 ? qsTr("%n quedaron a medias y se suben de nuevo", "", dialog.plan.replacedCount) : ""
        }
    }
    Notice {
        visible: dialog.plan.tooLarge.length > 0
        kind: Notice.Error
        title: qsTr("Superan 2 GB y no se suben:")
        text: dialog.few(dialog.plan.tooLarge)
    }
    Notice {
        visible: dialog.plan.unreadable.length > 0
        kind: Notice.Error
        title: qsTr("No se pudieron leer:")
        text: dialog.few(dialog.plan.unreadable)
    }
    Line {
        color: Theme.mutedTextColor
        text: dialog.plan.videoCount > 0 ? qsTr("Los videos se suben de a uno. Dejá la app abierta y que la computadora no se suspenda hasta que termine. Si se corta, volvé a importar la misma carpeta en el mismo lugar: saltea lo que ya se subió.") : ""
    }
    Line {
        text: dialog.step
    }
}
